using Engine;

namespace ZarnGame.Client;

/// <summary>How many cards of a rarity a chest guarantees, with the rarity's name.</summary>
[NeedsRect]
public class SingleAtLeastCardPre : Component
{
    [Part] public Image cardImage = null!;
    [Part] public Text rarityText = null!;
    [Part] public Text numberText = null!;

    public void Init(CardRarityType rarity, int amount)
    {
        cardImage.Sprite = StaticDataGetter.LoadRewardIconSmall($"{rarity}");
        rarityText.Content = rarity.GetDisplayString();
        numberText.Content = Counts.Times(amount);
    }
}
