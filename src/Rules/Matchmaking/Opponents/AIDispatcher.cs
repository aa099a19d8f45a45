namespace MatchMaking;

/// <summary>Makes up an opponent for a player: a personality near their rating, and a hero and deck chosen against their hero.</summary>
public partial class AIDispatcher
{
    private const int MeetRange = 50;

    /// <summary>Players below this rating don't meet opponents made for the upper half of the ladder.</summary>
    private const int UpperHalf = 500;

    /// <summary>The hero and eight cards.</summary>
    private const int DeckEntries = 9;

    private const int FallbackHero = 1101;

    public static HeroMatchupWinRateTable heroMatchupWinRateTable => GameContext.Current.Get<HeroMatchupWinRateTable>();
    public static HeroMostUsedDeckTable heroMostUsedDeckTable => GameContext.Current.Get<HeroMostUsedDeckTable>();
    public static HeroCardCorrelationTable heroCardCorrelationTable => GameContext.Current.Get<HeroCardCorrelationTable>();
    public static CardToHeroWinRateTable cardToHeroWinRateTable => GameContext.Current.Get<CardToHeroWinRateTable>();

    public AI_PersonalityExcelEntity GenerateFakeAIExcelByElo(int elo, float straightWinIndicator)
    {
        var row = new AI_PersonalityExcelEntity
        {
            personalityID = "FakeAI",
            personalityName = "fakeName",
            AggresiveRatio = 1,
            DefensiveRatio = 1,
            slotWeightID = "Sw00002",
            MinMeetELO = elo - MeetRange,
            MaxMeetELO = elo + MeetRange,
            AI_ELO = RandomGenerator.nextInt(elo - MeetRange, elo + MeetRange),
            AccountLv = GetAILv(elo),
            CardLvOffset = (float)RandomGenerator.nextInt(0, DeckEntries) / DeckEntries,
            PreferWonderType = EWonderType.MissileBase,
            AIUsingCardType = EAIUsingCardType.UsingCardWithMaxEfficiency,
            lifeRatio = 100,
            forceLife = -1,
            treatManaRatio = 0.3f,
            deckStrength = EAIDeckStrengh.All,
            cardGrowthLvRatio = 1.1f,
            charCardGrowthLvRatio = 1.1f,
            aiUseCardInterval = 0.3f,
        };
        ClampElo(ref row, elo);
        return row;
    }

    /// <summary>Keeps <c>MaxMeetELO</c> in the player's half of the ladder, and on the ladder.</summary>
    public void ClampElo(ref AI_PersonalityExcelEntity excel, int elo)
    {
        if (elo < UpperHalf) excel.MaxMeetELO = Math.Min(excel.MaxMeetELO, UpperHalf - 1);
        var top = GameDefinitions.Instance.MAX_ELO_POINT;
        if (elo <= top) excel.MaxMeetELO = Math.Min(excel.MaxMeetELO, top);
    }

    /// <returns>The account level of the last personality rated below <paramref name="elo"/>, or of the first one; 1 if there is none.</returns>
    public int GetAILv(int elo)
    {
        var rows = AI_PersonalityExcelManager.Instance.GetLadder();
        if (rows.Count == 0) return 1;
        var found = rows.BinarySearch(new AI_PersonalityExcelEntity { MinMeetELO = elo, MaxMeetELO = elo }, new AIEloComparer());
        return rows[Math.Max(0, (found < 0 ? ~found : found) - 1)].AccountLv;
    }

    public int GetCardLv(int aiLv, CardRarityType rarity) => Math.Max(aiLv, CardLevelUpExcelManager.Instance.getMinLvDataByRarity(rarity)?.lv ?? aiLv);

    public AIPlayerDataPlusDeck GetAIDeck(AI_PersonalityExcelEntity aiExcel, int elo, float straightWinIndicator, int playerCharId) =>
        new(aiExcel, GenerateDeck(elo, straightWinIndicator, playerCharId), ignoreExcelLv: false, shouldShuffle: true);

    public AIPlayerDataPlusDeck GetFixStrengthAIDeck(AI_PersonalityExcelEntity aiExcel, int elo, float straightWinIndicator, int playerCharId) =>
        new(aiExcel, GenerateFixStrengthDeck(elo, straightWinIndicator, playerCharId), ignoreExcelLv: false, shouldShuffle: true);

    public List<AI_UsingDeckExcelEntity> GenerateDeck(int elo, float straightWinIndicator, int playerCharId) =>
        DeckOfOneOf(GetPossibleCharCardGroup(ArenaOf(elo), straightWinIndicator, playerCharId), ArenaOf(elo), playerCharId);

    public List<AI_UsingDeckExcelEntity> GenerateFixStrengthDeck(int elo, float straightWinIndicator, int playerCharId) =>
        DeckOfOneOf(heroMatchupWinRateTable.GetFixStrengthCharGroup(ArenaOf(elo), straightWinIndicator, playerCharId), ArenaOf(elo), playerCharId);

    public List<int> GetPossibleCharCardGroup(int arenaLv, float straightWinIndicator, int playerCharId) =>
        heroMatchupWinRateTable.GetPossibleCharGroup(arenaLv, straightWinIndicator, playerCharId);

    /// <summary>The hero's most used deck, with the cards least tied to the hero swapped for counters to the player's hero.</summary>
    public List<int> GetDeck(int arenaLv, int playerCharId, int aiCharId)
    {
        var correlations = heroCardCorrelationTable.GetCorrelationTable(arenaLv, aiCharId);
        var deck = GetMostUsedDeckSortByCorrelation(aiCharId, arenaLv, correlations);
        var counters = GetCounterCardIds(arenaLv, playerCharId, correlations, heroCardCorrelationTable.GetMedianAndStdTable(arenaLv))
            .Except(deck).Take(deck.Count).ToList();
        return [.. deck.SkipLast(counters.Count), .. counters];
    }

    public List<int> GetMostUsedDeckSortByCorrelation(int charId, int arenaLv, Dictionary<int, float> correlationTable) =>
        [.. heroMostUsedDeckTable.GetMostUsedDeckByHeroId(charId, arenaLv).OrderByDescending(card => correlationTable.GetValueOrDefault(card))];

    /// <summary>The best cards against the player's hero that also suit the hero whose correlations are given.</summary>
    public List<int> GetCounterCardIds(
        int arenaLv, int playerCharId, Dictionary<int, float> correlationTable, Dictionary<int, MorviaTuple<float, float>> medianAndStdTable)
    {
        var definitions = GameDefinitions.Instance;
        return [.. cardToHeroWinRateTable.GetCounterCards(arenaLv, playerCharId)
            .Select(static card => card.CardId).Where(Suits).Take(definitions.AI_DISPATCHER_COUNTER_CARDS_COUNT)];

        // A card that most heroes use passes unless this hero avoids it; a niche card only if this hero favours it.
        bool Suits(int card)
        {
            if (!correlationTable.TryGetValue(card, out float correlation) || !medianAndStdTable.TryGetValue(card, out var spread)) return false;
            var (median, deviation) = spread;
            return correlation > (median > definitions.AI_DISPATCHER_CORRELATION_THRESHOLD ? median - 2 * deviation : median + 2 * deviation);
        }
    }

    private List<AI_UsingDeckExcelEntity> DeckOfOneOf(List<int> heroes, int arenaLv, int playerCharId)
    {
        var hero = heroes.Count == 0 ? FallbackHero : RandomGenerator.GetRandomOneElementFromList(heroes);
        return [.. GetDeck(arenaLv, playerCharId, hero).Prepend(hero)
            .Select(static (card, i) => new AI_UsingDeckExcelEntity { CardOrder = i - 1, CardID = card })];
    }

    private static int ArenaOf(int elo) => ArenaExcelManager.Instance.GetDataByELO(elo, EArenaType.Standard)?.arenaLv ?? 1;
}
