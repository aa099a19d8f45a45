namespace ZarnGame;

/// <summary>What a fair fight's rules make of a player's cards. The screen previews with it, and the server seats with it.</summary>
public static class FairFightCards
{
    /// <summary>The event's level for the card, or its rarity's lowest level if that is higher.</summary>
    public static int LevelOf(this PvPFairFightDetailExcelEntity rules, int cardId)
    {
        var rarity = CardRarityExcelManager.Instance.GetDataByRarity(BaseCardExcelManager.Instance.GetRarityById(cardId));
        return Math.Max(IsCharacter(cardId) ? rules.charCardLv : rules.cardLv, rarity?.minLevel ?? 1);
    }

    /// <summary>How the promoted card enters a deck; <c>null</c> if the event has none.</summary>
    /// <param name="order">A normal card's place among the deck's cards.</param>
    public static AdditionalDeckCardData? PromotedCard(this PvPFairFightDetailExcelEntity rules, int order = 0) => rules.promoteCardID < 1 ? null : new()
    {
        cardID = rules.promoteCardID,
        cardLv = rules.LevelOf(rules.promoteCardID),
        cardType = IsCharacter(rules.promoteCardID) ? AdditionalDeckCardType.ReplaceChar : AdditionalDeckCardType.InsertAfterCard,
        orderIndeck = order,
    };

    public static bool AllowsHero(this PvPFairFightDetailExcelEntity rules, int heroId) =>
        rules.SVIPAvailable || BaseCardExcelManager.Instance.GetRarityById(heroId) != CardRarityType.legendary;

    private static bool IsCharacter(int cardId) => BaseCardExcelManager.Instance.GetDataByID(cardId) is { cardType: not ECardType.Normal };
}
