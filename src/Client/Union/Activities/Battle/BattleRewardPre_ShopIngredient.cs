/*
 * Fills one row of the boss fight's result from an IngredientGain: picture, amount, name and the
 * mark of a drop.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An ingredient on the result of a boss fight.</summary>
[NeedsRect]
public class BattleRewardPre_ShopIngredient : Component
{
    [Part] public Image itemImg = null!;
    [Part] public Text itemAmountText = null!;
    [Part] public Text itemName = null!;
    [Part] public SceneObject defeatEnemyIcon = null!;

    public void SetData(IngredientGain gain)
    {
        // If no icon is found, the picture keeps the sprite it had.
        if (StaticDataGetter.FindIngredientIcon(gain.Type) is { } icon) itemImg.Sprite = icon;
        itemAmountText.Content = Counts.Times(gain.Amount);
        itemName.Content = ShoppingActComponentExcelManager.GetIngredientName(gain.Type);
        defeatEnemyIcon.Active = gain.IsDrop;
    }
}
