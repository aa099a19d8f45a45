using Engine;

namespace ZarnGame.Client;

/// <summary>What a union's score is made of: its target items, then the three ingredients that are left over.</summary>
public class GuildEvent_LeaderBoardDetail : GuildEvent_Bubble
{
    [Part] public GuildEvent_ItemScoreItem targetItem = null!;
    [Part] public List<GuildEvent_ItemScoreItem> ingredientItems = [];

    /// <param name="at">The bubble keeps its column and takes this one's height.</param>
    public void Show(ShoppingActUnionLeaderboardItem row, Transform at)
    {
        if (ShoppingActTargetExcelManager.Instance.GetDataByID(row.shoppingActivityTargetId) is not { } target) return;
        Object.Active = true;
        Transform.Position = Transform.Position with { Y = at.Position.Y };
        targetItem.SetData(target.targetImage, row.targetItemQuantity);
        foreach (var (index, (item, ingredient)) in ingredientItems.Zip(ShoppingActComponentExcelManager.Instance.GetComponentList(target.id)).Index())
            item.SetData(ingredient.itemImage, row.GetMaterialCount(index));
    }
}
