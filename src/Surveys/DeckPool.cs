namespace ZarnGame.Surveys;

/// <summary>The cards and legal decks of duels, for surveys that build decks of their own.</summary>
internal static class DeckPool
{
    public const int DeckSize = 8;
    /// <summary>The level at which decks are compared; the legendary cards begin there.</summary>
    public const int Level = 9;

    private static readonly string WhatADeckIs = $"A deck is a hero, who may be left out, and {DeckSize} different cards";

    private static readonly List<CardRarityType> Rarities =
        [CardRarityType.character, CardRarityType.normal, CardRarityType.rare, CardRarityType.epic, CardRarityType.legendary];

    /// <param name="ladder">Parties have cards of their own.</param>
    public static List<BaseCardExcelEntity> Cards(EArenaType ladder = EArenaType.Standard) => AllOf(ECardType.Normal, ladder);

    public static List<BaseCardExcelEntity> Heroes(EArenaType ladder = EArenaType.Standard) => AllOf(ECardType.Character, ladder);

    /// <summary>Whether a deck of a hero and eight cards may hold the card beside what it has.</summary>
    public static bool HasRoom(List<BaseCardExcelEntity> deck, BaseCardExcelEntity card)
    {
        var ofItsKind = deck.FindAll(own => own.cardType == card.cardType);
        return card.cardType == ECardType.Character ? ofItsKind.Count == 0
            : ofItsKind.Count < DeckSize && !ofItsKind.Contains(card) && ofItsKind.Count(own => own.rarityType == card.rarityType) < MostOf(card.rarityType);
    }

    public static int MostOf(CardRarityType rarity) => CardRarityExcelManager.Instance.GetDataByRarity(rarity)!.allCardAllowInDeck;

    /// <summary>Fills a deck with the first of the given cards that it may hold.</summary>
    public static int[] Fill(IEnumerable<BaseCardExcelEntity> cards)
    {
        List<BaseCardExcelEntity> deck = new(DeckSize);
        foreach (var card in cards.Where(card => HasRoom(deck, card)).Take(DeckSize)) deck.Add(card);
        return [.. deck.Select(static card => card.id)];
    }

    public static int DrawHero(EArenaType ladder = EArenaType.Standard) => BalanceSurvey.Pick(Heroes(ladder)).id;

    public static int[] Draw(EArenaType ladder = EArenaType.Standard)
    {
        var cards = Cards(ladder);
        RandomGenerator.GetRandomSortList(cards);
        return Fill(cards);
    }

    /// <param name="ids">A hero, who may be left out, and the cards of a deck.</param>
    /// <exception cref="FormatException">No player could have that deck.</exception>
    public static void CheckDeck(int[] ids)
    {
        List<BaseCardExcelEntity> deck = [];
        foreach (var id in ids)
        {
            var card = BaseCardExcelManager.Instance.GetDataByID(id) ?? throw new FormatException($"There is no card {id}");
            var ladder = (deck.FirstOrDefault() ?? card).GetCardArenaType();
            var fits = card.cardType == ECardType.Character
                ? deck.Count == 0 && Heroes(ladder).Contains(card)
                : Cards(ladder).Contains(card) && HasRoom(deck, card);
            if (!fits) throw new FormatException($"{WhatADeckIs}: {id} has no place in it");
            deck.Add(card);
        }
        if (deck.Count(static card => card.cardType != ECardType.Character) != DeckSize) throw new FormatException(WhatADeckIs);
    }

    /// <exception cref="FormatException">One of them is no card of a duel's decks.</exception>
    public static void CheckCards(int[] ids)
    {
        foreach (var id in ids)
            if (!Cards().Exists(card => card.id == id)) throw new FormatException($"{id} is no card of a duel's decks");
    }

    public static BaseCardExcelEntity Find(int card) => BaseCardExcelManager.Instance.GetDataByID(card)!;

    public static int[] CardsOf(AI_PersonalityExcelEntity row) =>
        [.. AI_UsingDeckExcelManager.Instance.GetDeckData(row.usingDeckID)!.Where(static card => card.CardOrder >= 0).Select(static card => card.CardID)];

    /// <summary>Its hero and its cards.</summary>
    public static int[] DeckOf(AI_PersonalityExcelEntity row) =>
        [AI_UsingDeckExcelManager.Instance.GetDeckData(row.usingDeckID)!.First(static card => card.CardOrder < 0).CardID, .. CardsOf(row)];

    public static string NameOf(IEnumerable<int> deck) => string.Join(", ", deck.Select(static card => Find(card).cardName));

    /// <summary>Somebody with that deck, the hero first, all of the level at which decks are compared.</summary>
    public static Contestant MakePlayer(string mind, params IEnumerable<int> deck) =>
        new(mind) { Deck = [.. deck.Select(static card => KeyValuePair.Create(card, Level))] };

    private static List<BaseCardExcelEntity> AllOf(ECardType type, EArenaType ladder)
    {
        var rarities = ladder == EArenaType.FFA ? GameDefinitions.Instance.PARTY_CARD_RARITY_LIST : Rarities;
        return [.. rarities.SelectMany(BaseCardExcelManager.Instance.GetDataListWithRarity).Where(card => card.cardType == type)];
    }
}
