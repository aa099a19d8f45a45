namespace ZarnGame.Surveys;

/// <summary>
/// A kind of player for contests: "Random" plays any legal action, "Dice" only walks, decision makers go by class name, and the tables' computer players
/// by id. The latter bring their own hero and deck.
/// </summary>
public sealed class Contestant
{
    private const string Random = "Random";
    private const string Dice = "Dice";

    private readonly BattlePlayerInfoAndAI? m_ofTable;

    /// <param name="atOwnLevel">For a computer player of the tables: its row's card levels, not the standard ones.</param>
    /// <exception cref="ArgumentException">No contestant has that name.</exception>
    public Contestant(string name, bool atOwnLevel = false)
    {
        Name = name;
        if (AI_PersonalityExcelManager.Instance.GetDataByID(name) != null)
            m_ofTable = BattlePlayerInfo.GetAIPlayerInfo(name, ignoreExcelLv: !atOwnLevel, EAICardUsageLimit.Rank4);
        else if (!Names().Contains(name))
            throw new ArgumentException($"There is no player {name}. There are: {string.Join(", ", Names())}, and those of AI_PersonalityExcelEntity");
    }

    public string Name { get; }

    /// <summary>The hero and level to play with; <c>null</c> keeps the usual one.</summary>
    public CharCardLevelExcelEntity? Hero { get; init; }

    /// <summary>The hero and the cards to play with, by id with their levels, the hero first; <c>null</c> keeps the usual ones.</summary>
    public IReadOnlyList<KeyValuePair<int, int>>? Deck { get; init; }

    private static IEnumerable<string> Names() => [Random, Dice, .. DecisionMakers.Select(static type => type.Name).Order()];

    private static readonly Type[] DecisionMakers =
    [
        .. typeof(AbstractAIDecisionMakerBaseClass).Assembly.GetTypes().Where(static type =>
            !type.IsAbstract && type.IsSubclassOf(typeof(AbstractAIDecisionMakerBaseClass)) && type.GetConstructor([]) != null),
    ];

    /// <summary>Gives a seat the hero and deck that the contestant insists on.</summary>
    public void Equip(BattlePlayerInfo info)
    {
        if (m_ofTable?.battlePlayerInfo is { } own)
        {
            info.playerDeck = new DeckDBEntity(own.playerDeck);
            info.playerCardsLevelTable = new(own.playerCardsLevelTable);
            info.playerAccountLevel = own.playerAccountLevel;
            info.wrapperForGrowthLv = own.wrapperForGrowthLv;
        }
        if (Deck != null)
        {
            info.playerDeck.CharacterCardId = Deck[0].Key;
            info.playerDeck.StoreCardList([.. Deck.Skip(1).Select(static card => card.Key)]);
            info.playerCardsLevelTable = new(Deck);
        }
        if (Hero == null) return;
        info.playerDeck.CharacterCardId = Hero.charCardId;
        info.playerCardsLevelTable[Hero.charCardId] = Hero.cardLevel;
    }

    /// <param name="seed">For a player who plays at random.</param>
    public BattleInputExecutorBase MakeSeat(int seed)
    {
        if (Name == Random) return new RandomSeat(new SeededRandom(seed)) { Concedes = false };
        var seat = new LocalAIBattleInput();
        if (m_ofTable != null) seat.InitDecisionMakerAndSetAI(m_ofTable.aIPlayerData);
        else if (Array.Find(DecisionMakers, type => type.Name == Name) is { } type)
        {
            seat.aiDecisionMaker = (AbstractAIDecisionMakerBaseClass)Activator.CreateInstance(type)!;
            seat.aiDecisionMaker.Init(AIPlayerData.OfBot());
        }
        if (seat.aiDecisionMaker is AIDecisionMakerMiniMaxTree lookAhead) lookAhead.ThinkAtOnce();
        return seat;
    }
}
