namespace ZarnGame;

/// <summary>The life that cards give to their owner.</summary>
public static class CardLifeGetter
{
    /// <param name="level">-1 for the lowest level of the card's rarity.</param>
    /// <returns>0 for an unknown card.</returns>
    public static int GetSingleCardLife(int cardId, int level)
    {
        if (BaseCardExcelManager.Instance.GetDataByID(cardId) is not { } card) return 0;
        if (level == -1) level = CardRarityExcelManager.Instance.GetDataByRarity(card.rarityType)!.minLevel;
        return card.cardType == ECardType.Character
            ? (int)CharCardLevelExcelManager.Instance.GetDataByIdLevel(cardId, level)!.Life
            : CardLevelExcelManager.Instance.GetDataBy_CardID_Level(cardId, level)!.providedHP;
    }

    public static int GetTotalLife(Dictionary<int, int> levelByCard) =>
        levelByCard.Sum(static card => GetSingleCardLife(card.Key, card.Value));
}
