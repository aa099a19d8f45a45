namespace ZarnGame;

public static class CardRarityTypeExtensions
{
    private const string Category = "CardRarityCategory";

    /// <summary>Where lists of slot card levels hold the rarity: 0 normal, 1 rare, 2 epic; others count as normal.</summary>
    public static int SlotCardLevelIndex(this CardRarityType rarity) => rarity switch
    {
        CardRarityType.rare or CardRarityType.rare_night => 1,
        CardRarityType.epic or CardRarityType.epic_night => 2,
        _ => 0,
    };

    /// <summary>The decks that such cards are for.</summary>
    public static EDeckType GetCardDeckType(this CardRarityType rarity)
    {
        if (GameDefinitions.Instance.NORMAL_CARD_RARITY_LIST.Contains(rarity)) return EDeckType.Normal;
        return GameDefinitions.Instance.PARTY_CARD_RARITY_LIST.Contains(rarity) ? EDeckType.Night : EDeckType.Unknown;
    }

    public static string GetDisplayString(this CardRarityType rarity, params object[] paramList) =>
        Localizer.GetTextOrName(Category, rarity.ToString(), paramList);

    /// <summary>How many such cards a member of a union may ask for at once.</summary>
    public static int RequestLimit(this CardRarityType rarity, int unionLevel) => UnionDonationExcelManager.Instance.GetRequestableCount(unionLevel, rarity);

    /// <summary>How many of them one member may give.</summary>
    public static int DonateLimit(this CardRarityType rarity, int unionLevel) => UnionDonationExcelManager.Instance.GetDonateLimit(unionLevel, rarity);
}
