using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>How much the union has of an ingredient: with the way to its boss while the event is open, or with its points in the tally.</summary>
[NeedsRect]
public class GuildEvent_TotalMaterialItem : Component
{
    [Part] public Image itemImg = null!;
    [Part] public Text txtName = null!;
    [Part] public Text txtOwn = null!;

    public Text? txtNeed;
    public Text? txtSingleScore;
    public Text? txtTotalScore;
    public RectTransform? GoBattle_OB;
    public Animator? anim;
    public SKColor normalColor = SKColors.White;
    /// <summary>For a count that is too low for another target item.</summary>
    public SKColor redColor = SKColors.Red;

    [NotCopied] public int ownCount;
    [NotCopied] public int needCount;
    [NotCopied] public int totalScore;

    [NotCopied] private UnionShoppingEventSubPanel? panel;
    [NotCopied] private UnionBossFightStageDBEntity? data;
    [NotCopied] private ShoppingActComponentExcelEntity? componentExcel;
    [NotCopied] private int singleScore;

    /// <summary>Lets icons fly from one place of the screen to another.</summary>
    public static void Fly(int count, Component from, Component to, string iconPath)
    {
        if (count > 0) DisplayerHandler.Instance.CreateConvergenceEffectWithIconName(count, from.Transform.Position, to.Transform.Position, iconPath);
    }

    public void SetGoBattleDBData(UnionBossFightStageDBEntity stage, UnionShoppingEventSubPanel tab)
    {
        data = stage;
        panel = tab;
    }

    public void SetExcelData(ShoppingActComponentExcelEntity ingredient)
    {
        componentExcel = ingredient;
        needCount = ingredient.neededQuantity;
        singleScore = ingredient.score;
        itemImg.Sprite = StaticDataGetter.LoadUnionEventIcon(ingredient.itemImage);
        txtName.Content = ingredient.itemName;
        if (txtNeed != null) txtNeed.Content = $"/{needCount}";
    }

    /// <summary>In the tally the finished items are a line like the ingredients.</summary>
    public void SetTargetData(ShoppingActTargetExcelEntity target)
    {
        itemImg.Sprite = StaticDataGetter.LoadUnionEventIcon(target.targetImage);
        txtName.Content = target.itemName;
        singleScore = target.score;
    }

    public void SetOwn(int count)
    {
        ownCount = count;
        txtOwn.Content = $"{count}";
        txtOwn.Color = count < needCount ? redColor : normalColor;
    }

    public void SetEndOwn(int count)
    {
        ownCount = count;
        totalScore = count * singleScore;
        txtOwn.Content = $"{count}";
        if (txtSingleScore != null) txtSingleScore.Content = Counts.Times(singleScore);
        if (txtTotalScore != null) txtTotalScore.Content = $"{totalScore}";
    }

    public void RefreshWithAnim(int count)
    {
        if (count != ownCount && anim != null) anim.SetTrigger("Flash");
        SetOwn(count);
    }

    public void FlyMaterial(int count)
    {
        if (GoBattle_OB != null) Fly(count - ownCount, GoBattle_OB, itemImg, GetImagePathName());
        SetOwn(count);
    }

    public string GetImagePathName() => $"UnionEventIcon/{componentExcel?.itemImage}";

    /// <summary>For a template that offers another fight beside the ingredient.</summary>
    public void OnClick_UseDiamond()
    {
        if (panel != null) panel.OnClick_AddEntryCount();
    }

    public void OnClick_GoBattle()
    {
        if (panel != null && data is not null && componentExcel is not null) panel.OnClick_GoBattle(data, componentExcel, ownCount);
    }
}
