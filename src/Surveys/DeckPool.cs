namespace ZarnGame.Surveys;

/// <summary>The cards and legal decks of duels, for surveys that build decks of their own.</summary>
internal static class DeckPool
{
    public const int DeckSize = 8;
    /// <summary>The level at which decks are compared; the legendary cards begin there.</summary>
    public const int Level = 9;

    private static readonly CardRarityType[] Rarities = [CardRarityType.normal, CardRarityType.rare, CardRarityType.epic, CardRarityType.legendary];

    public static List<BaseCardExcelEntity> Cards() =>
        [.. Rarities.SelectMany(BaseCardExcelManager.Instance.GetDataListWithRarity).Where(static card => card.cardType == ECardType.Normal)];

    /// <summary>Whether the deck may hold the card beside what it has.</summary>
    public static bool HasRoom(IEnumerable<int> deck, BaseCardExcelEntity card) =>
        !deck.Contains(card.id) && deck.Count(own => Find(own).rarityType == card.rarityType) < MostOf(card.rarityType);

    public static int MostOf(CardRarityType rarity) => CardRarityExcelManager.Instance.GetDataByRarity(rarity)!.allCardAllowInDeck;

    /// <summary>Fills a deck with the first of the given cards that it may hold.</summary>
    public static int[] Fill(IEnumerable<BaseCardExcelEntity> cards)
    {
        List<int> deck = new(DeckSize);
        foreach (var card in cards.Where(card => HasRoom(deck, card)).Take(DeckSize)) deck.Add(card.id);
        return [.. deck];
    }

    public static int[] Draw()
    {
        var cards = Cards();
        RandomGenerator.GetRandomSortList(cards);
        return Fill(cards);
    }

    public static BaseCardExcelEntity Find(int card) => BaseCardExcelManager.Instance.GetDataByID(card)!;

    public static int[] CardsOf(AI_PersonalityExcelEntity row) =>
        [.. AI_UsingDeckExcelManager.Instance.GetDeckData(row.usingDeckID)!.Where(static card => card.CardOrder >= 0).Select(static card => card.CardID)];

    public static int HeroOf(AI_PersonalityExcelEntity row) =>
        AI_UsingDeckExcelManager.Instance.GetDeckData(row.usingDeckID)!.First(static card => card.CardOrder < 0).CardID;

    public static string NameOf(IEnumerable<int> deck) => string.Join(", ", deck.Select(static card => Find(card).cardName));

    /// <summary>Somebody with that deck, its hero and all its cards being of the level at which decks are compared.</summary>
    public static Contestant MakePlayer(AI_PersonalityExcelEntity mind, int hero, IEnumerable<int> deck) => new(mind.personalityID)
    {
        Deck = [new(hero, Level), .. deck.Select(static card => new KeyValuePair<int, int>(card, Level))],
    };
}
