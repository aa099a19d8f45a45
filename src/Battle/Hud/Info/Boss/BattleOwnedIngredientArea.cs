using Engine;

namespace ZarnGame.Battle;

/// <summary>How many of the stage's ingredient a player has gathered in a boss fight.</summary>
[NeedsRect]
public class BattleOwnedIngredientArea : Component
{
    [Part] public Image ingredientImage = null!;
    [Part] public UI_ScrollingNumber ownedNumberText = null!;
    [Part] public Animator anim = null!;

    /// <summary>The union's recipe, with one item for each ingredient.</summary>
    [Part] public SceneObject detailPopup = null!;
    [Part] public List<GuildEvent_SingleMaterialItem> materialLists = [];
    [NotCopied] private bool CanShowReceipe;
    [NotCopied] private int nowPlayerIndex;
    [NotCopied] private EGuildBossFightIngredientType ingredientType;

    public void Init(EGuildBossFightIngredientType ingredientType, int nowPlayerIndex, bool canShowReceipe)
    {
        this.ingredientType = ingredientType;
        this.nowPlayerIndex = nowPlayerIndex;
        if (StaticDataGetter.FindIngredientIcon(ingredientType) is { } icon) ingredientImage.Sprite = icon;
        ownedNumberText.SetNumberForce(0);
        detailPopup.Active = false;
        CanShowReceipe = SetDetailData() && canShowReceipe;
    }

    /// <summary>Fills the recipe from the union's record.</summary>
    /// <returns>Whether there is a recipe that fits the template.</returns>
    public bool SetDetailData()
    {
        if (ClientDataController.Instance.fromServerData.shoppingActUnionRecord is not { } record) return false;
        var ingredients = ShoppingActComponentExcelManager.Instance.GetComponentList(record.shoppingActivityTargetId);
        if (ingredients.Count != materialLists.Count) return false;
        foreach (var (index, item) in materialLists.Index()) item.SetData(ingredients[index], record.GetMaterialCount(index));
        return true;
    }

    public void ShowReceipe() => detailPopup.Active = CanShowReceipe && !detailPopup.Active;

    public void Refresh()
    {
        if (ClientBattleControllerBase.Instance?.runtimeModel.getPlayer(nowPlayerIndex)?.ownedIngredients.TryGetValue(ingredientType, out var count) == true)
            RefreshNumber(count);
    }

    public void RefreshNumber(int count) => ownedNumberText.SetNumber(count);

    /// <summary>Another one has arrived.</summary>
    public void PlayGetAnim() => anim.SetTrigger("Shine");

    /// <summary>A press anywhere else closes the recipe; one on the counter toggles it with its click.</summary>
    protected override void OnFrame()
    {
        if (detailPopup.Active && Object.World.Input.PointerDown && Pointer.Over != anim.Object) detailPopup.Active = false;
    }
}
