using Engine;

namespace ZarnGame.Client;

/// <summary>What the union has made in the shopping event, and what is left over.</summary>
public class SingleGuildRecordPre_ShoppingEvent : SingleGuildRecordPre_Base
{
    [Part] public Text targetCount = null!;
    [Part] public Image targetImage = null!;
    [Part] public List<GuildEvent_SingleMaterialItem> materialItem = [];

    /// <summary>The line hides without a row or its target.</summary>
    public void SetData(ShoppingActUnionLeaderboardItem? row)
    {
        var target = ShoppingActTargetExcelManager.Instance.GetDataByID(row?.shoppingActivityTargetId ?? "");
        Object.Active = target is not null;
        if (row is null || target is null) return;

        score.Content = ActivityViews.ScoreText(row.score);
        targetCount.Content = Counts.Times(row.targetItemQuantity);
        targetImage.Sprite = StaticDataGetter.LoadUnionEventIcon(target.targetImage);
        foreach (var (index, (item, ingredient)) in materialItem.Zip(ShoppingActComponentExcelManager.Instance.GetComponentList(target.id)).Index())
            item.SetData(ingredient, row.GetMaterialCount(index));
    }
}
