namespace ZarnGame;

/// <summary>A random battle set-up: heroes, decks and blessings.</summary>
/// <param name="Board">A row of the arena setting table; <c>null</c> for any.</param>
/// <param name="Players">null picks 2 or 4.</param>
public sealed record RandomSetup(int? Board = null, int? Players = null)
{
    private const int DeckSize = 8;
    private const int BlessingsForEach = 3;
    private const int ForkedBoard = 201;
    private const int SeatsOfForkedBoard = 2;

    private static readonly int[] PlayerCounts = [2, 4];

    // Worked out once, because a setup makes thousands of battles.
    private readonly Lazy<List<int>> m_boards = new(Boards);
    private readonly Lazy<List<int>> m_cards = new(PlayableCards);

    /// <summary>Plays half of the battles on the one board with forks, where many rules take another path.</summary>
    public bool FavoursForks { get; init; }

    /// <summary>
    /// The first row of each map, which later arenas use again, and the board for teams. A union boss's board needs its stage, and nobody
    /// fights on the reward map.
    /// </summary>
    public static List<int> Boards() =>
    [
        .. ArenaSettingExcelManager.Instance.GetList().DistinctBy(static row => row.mapFileName).Select(static row => row.id)
            .Except(UnionBossFightExcelManager.Instance.GetList().Select(static stage => stage.mapId))
            .Except(GameModeExcelManager.Instance.GetDataByGameMode(EGameMode.AdRewardGame)!.mapIds),
        BattleSetting.TeamsMap,
    ];

    /// <summary>Includes cards that only slots and skills give, but not the blank filler card.</summary>
    public static List<int> PlayableCards() => BaseCardExcelManager.Instance.GetCardListByCardType(ECardType.Normal)
        .FindAll(static card => CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card) != null
            && BaseCardExcelManager.Instance.GetDataByID(card)!.cardFunctionID != nameof(EmptyCard));

    public static List<CharCardLevelExcelEntity> HeroLevels() => CharCardLevelExcelManager.Instance.GetList();

    /// <summary>Draws from the context's source, which a battle binds to its seed.</summary>
    /// <exception cref="ArgumentException">There is no such board, or it has fewer seats than players.</exception>
    public BattleSetting Make()
    {
        if (Board is { } id && ArenaSettingExcelManager.Instance.GetDataByID(id) == null) throw new ArgumentException($"There is no board {id}");
        List<int> boards = Board is { } wanted ? [wanted] : [.. m_boards.Value];
        if (FavoursForks && Board == null && Players is null or SeatsOfForkedBoard)
        {
            if (RandomGenerator.nextInt(0, 2) == 0) return (this with { Board = ForkedBoard, Players = SeatsOfForkedBoard }).Make();
            boards.Remove(ForkedBoard);
        }
        RandomGenerator.GetRandomSortList(boards);
        var players = Players ?? PlayerCounts[RandomGenerator.nextInt(0, PlayerCounts.Length)];
        var setting = boards.Select(Open).FirstOrDefault(opened => opened.mapData!.startPoints.Count >= players)
            ?? throw new ArgumentException($"There is no room for {players} players on board {Board}");
        setting.playerInfoList = [.. Enumerable.Range(0, players).Select(MakePlayer)];
        setting.startRule = OfferBlessings([.. Enumerable.Range(0, players)]);
        return setting;
    }

    public BattleSetting MakeWithoutBlessings()
    {
        var setting = Make();
        setting.startRule = new();
        return setting;
    }

    public static BattleSetting Open(int board)
    {
        var setting = new BattleSetting { overrideMapID = board, mapSeed = RandomGenerator.nextInt(0, int.MaxValue) };
        setting.initAsServantServer();
        return setting;
    }

    public static string NameOf(int place) => $"Player {place + 1}";

    private BattlePlayerInfo MakePlayer(int place)
    {
        var hero = RandomGenerator.GetRandomOneElementFromList(HeroLevels())!;
        var deck = RandomGenerator.GetRandomNElementsFromList(m_cards.Value, DeckSize);
        var levels = deck.ToDictionary(static card => card, static card => CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)!.cardLevel);
        levels[hero.charCardId] = hero.cardLevel;
        var player = BattlePlayerInfo.GetFakeData(hero.charCardId, deck, levels);
        player.playerAccountName = NameOf(place);
        player.belongRace = place % 2;
        return player;
    }

    private static BattleSetting_StartRule OfferBlessings(List<int> players) => new()
    {
        startRuleType = EBattleStartRuleType.BlessSelection,
        byPlayersParams = BattleSetting_StartRule.GenerateRandomList(
            [.. BlessExcelManager.Instance.GetList().Select(static row => row.blessId)], BlessingsForEach, players),
        byPlayerAllowCount = players.ToDictionary(static player => player, static _ => BlessingsForEach),
    };
}
