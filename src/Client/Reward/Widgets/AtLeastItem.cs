using Engine;

namespace ZarnGame.Client;

/// <summary>How many cards of a rarity a chest guarantees, as a small icon with a count.</summary>
[NeedsRect]
public class AtLeastItem : Component
{
    [Part] public Image icon = null!;
    [Part] public Text numText = null!;

    public void Set(CardRarityType cardRarityType, int must_num)
    {
        icon.Sprite = StaticDataGetter.LoadRewardIconSmall($"{cardRarityType}");
        numText.Content = Counts.Times(must_num);
    }
}
