using Engine;

namespace ZarnGame.Client;

/// <summary>The points that each of a target's ingredients brings on its own.</summary>
public class GuildEvent_TargetInfoPopup : GuildEvent_Bubble
{
    [Part] public List<GuildEvent_ItemScoreItem> allItems = [];

    public void SetData(ShoppingActTargetExcelEntity target)
    {
        foreach (var (item, ingredient) in allItems.Zip(ShoppingActComponentExcelManager.Instance.GetComponentList(target.id))) item.SetData(ingredient);
    }
}
