/*
 * Fills a fixed row of icons with the ingredients, paired in order.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>How many of each ingredient make one target item.</summary>
public class GuildEvent_ReceipePopup : GuildEvent_Bubble
{
    [Part] public List<GuildEvent_ItemScoreItem> allItems = [];

    [field: NotCopied] public bool IsInit { get; private set; }

    public void SetData(List<ShoppingActComponentExcelEntity> ingredients)
    {
        // Zip stops at the shorter list: 2 ingredients for 3 icons leave the third untouched and
        // IsInit false.
        IsInit = ingredients.Count == allItems.Count;
        foreach (var (item, ingredient) in allItems.Zip(ingredients)) item.SetData(ingredient.itemImage, ingredient.neededQuantity);
    }
}
