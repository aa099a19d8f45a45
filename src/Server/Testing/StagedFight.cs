namespace ZarnGame.Server;

/// <summary>A fight as a game mode sets it up, without a room: a computer player stands in for the person.</summary>
public sealed class StagedFight
{
    private readonly BattleSetting setting;
    private readonly List<string> personalities;
    private readonly int seat;

    /// <summary>Call it in a transaction.</summary>
    /// <param name="parameters">What the person's request would name: a campaign, a stage.</param>
    public StagedFight(BattleMode mode, Account account, params List<string> parameters)
    {
        List<Participant> seated = [new(mode.MakeEntry(account, account.Data.GetFirstDeckByType(EDeckType.Normal).Key, parameters))];
        seated.Add(mode.MakeOpponent(seated));
        setting = BattleRooms.MakeSetting(mode, seated);
        seat = seated.FindIndex(static player => player.IsPerson);
        setting.playerInfoList[seat].aiCardUsageLimit = EAICardUsageLimit.Rank4;
        personalities = seated.ConvertAll(static player => player.PersonalityId ?? StandIn);
    }

    /// <summary>The best of the usual computer players. It decides with the person's cards.</summary>
    public static string StandIn => AI_PersonalityExcelManager.Instance.GetList()
        .First(static row => row is { isOpen: true, classExcelID: "Standard", AIUsingCardType: EAIUsingCardType.UsingCardWithMaxEfficiency }).personalityID;

    /// <summary>A person with nothing but the starter deck, its cards and its hero at the given level. Call it in a transaction.</summary>
    /// <param name="hero">Below 1 keeps the starter hero.</param>
    public static void Equip(PlayerData data, int level, int hero = 0)
    {
        var deck = data.GetFirstDeckByType(EDeckType.Normal);
        if (hero > 0) deck.CharacterCardId = hero;
        foreach (var id in deck.GetCardsList().Select(static card => card.CardId).Append(deck.CharacterCardId))
            data.playerCard![id] = new() { CardID = id, CardLevel = Math.Max(level, data.playerCard.GetValueOrDefault(id)?.CardLevel ?? 1) };
    }

    /// <summary>Plays it to its end. It touches nothing of the server, so several can be played at once.</summary>
    public StagedResult Play(int seed)
    {
        using var entered = GameContext.Current.WithRandom(new SeededRandom(seed)).Enter();
        return new(ComputerBattle.Play(setting, personalities), seat);
    }
}

/// <summary>A finished <see cref="StagedFight"/>.</summary>
/// <param name="Seat">The person's.</param>
public sealed record StagedResult(HeadlessBattleController Battle, int Seat)
{
    public bool IsWon => Battle.winnerRace == Seat;

    public bool ClearsCampaign => Battle.campaignController.IsCleared(IsWon);

    public bool HasKilledRival => Battle.dataModel.players[1 - Seat].currentLife <= 0;

    public int Ingredients => Battle.dataModel.players[Seat].ownedIngredients.Values.Sum();

    /// <summary>By score rule.</summary>
    public List<(SingleBattle_PointExcelEntity row, long points)> Points => Battle.dataModel.GetScorePoints(Seat) ?? [];
}
