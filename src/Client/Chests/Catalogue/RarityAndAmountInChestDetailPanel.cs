/*
 * Shows a rarity's icon and name beside a text that the caller has already formatted, so one row
 * serves both counts and percentages.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A rarity with a count or a chance.</summary>
[NeedsRect]
public class RarityAndAmountInChestDetailPanel : Component
{
    [Part] public Image rarityImage = null!;
    [Part] public Text rarityText = null!;
    [Part] public Text mustHaveText = null!;

    public void Init(CardRarityType rarity, string text)
    {
        rarityImage.Sprite = StaticDataGetter.LoadRewardIconBig($"{rarity}");
        rarityText.Content = rarity.GetDisplayString();
        mustHaveText.Content = text;
    }
}
