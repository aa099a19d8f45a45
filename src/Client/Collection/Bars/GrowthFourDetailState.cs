/*
 * Writes the level counts of cards and heroes and the growth they add up to into four texts.
 * InitByPlayerData takes the counts for the normal deck type and passes them to Init, which looks
 * up each growth in its own table.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The levels that a player's cards and heroes have gained, each with the growth that they bring.</summary>
[NeedsRect]
public class GrowthFourDetailState : Component
{
    [Part] public Text cardLevelUpTime = null!;
    [Part] public Text cardLevelUpRatio = null!;
    [Part] public Text charCardLevelUpTime = null!;
    [Part] public Text charCardLevelUpRatio = null!;

    public void Init(int cardLv, int charCardLv)
    {
        cardLevelUpTime.Content = $"{cardLv}";
        charCardLevelUpTime.Content = $"{charCardLv}";
        cardLevelUpRatio.Content = Ratio(CardGrowthValueExcelManager.Instance.GetCumulatedIncValue(cardLv));
        charCardLevelUpRatio.Content = Ratio(CharCardGrowthValueExcelManager.Instance.GetCumulatedIncValue(charCardLv));
    }

    public void InitByPlayerData()
    {
        Player.GetCardGrowthLv(out var cards, out var heroes, EDeckType.Normal);
        Init(cards, heroes);
    }

    /// <summary>
    /// The increase is put on top of a base of 100, so 12 is shown as 112%.
    /// </summary>
    private static string Ratio(float increase) => AttributeTextHandler.Format(increase + 100) + "%";
}
