namespace ZarnGame.Server;

/// <summary>
/// Plays a <see cref="TestClient"/>'s part in a room after every step of the server: it runs the room's inputs on a battle of its own,
/// acknowledges, answers with random legal play, and resumes after a lost link.
/// </summary>
public sealed class TestFighter : IDisposable
{
    private readonly TestServer server;
    private readonly SeededRandom random;
    private readonly GameContext context;
    private readonly List<int> unanswered = [];
    private int enterRequest;
    private int answeredAtInput = -1;
    private bool isStepping;

    public TestFighter(TestServer server, TestClient client, int seed = 1)
    {
        this.server = server;
        Client = client;
        random = new SeededRandom(seed);
        context = new GameContext(server.Clock, seed, server.Server.Context.Tables);
        server.Stepped += Step;
    }

    public TestClient Client { get; }

    /// <summary>False leaves the seat's questions to the test, or to the clock.</summary>
    public bool Answers { get; set; } = true;

    public bool Acknowledges { get; set; } = true;

    /// <summary><c>null</c> until a match is found.</summary>
    public ZezBattleRoomSetting? Room { get; private set; }

    /// <summary>The client's copy; a resume replaces it.</summary>
    public FollowingBattle? Battle { get; private set; }

    /// <summary><c>null</c> until the battle is over for this player.</summary>
    public BattleConclusionContainer? Conclusion { get; private set; }

    public int Seat => Room!.battleSetting.playerInfoList.FindIndex(info => info.playerAccountId == Client.Key);

    /// <summary>The seat may throw the dice or play a card, as far as this client knows.</summary>
    public bool HasTurn => Battle?.runtimeModel is { modelState: EBattleModelState.AcceptInputAction } model && model.currentPlayerIndex == Seat;

    /// <summary>Asks for a battle with the first deck. The fighter enters the room by itself.</summary>
    public TestFighter Search(EGameMode mode = EGameMode.PvP, List<string>? otherParams = null)
    {
        Room = null;
        Battle = null;
        Conclusion = null;
        var data = Client.Data;
        Client.Do(mode == EGameMode.MultiPlayer_FFA_Connect
            ? new StartMatchmakingRequest(data.GetFirstDeckByType(EDeckType.Night).Key, mode, [$"{data.ffaMainData!.key}"])
            : new StartMatchmakingRequest(data.playerDeck!.Keys.First(), mode, otherParams ?? []));
        return this;
    }

    /// <summary>Steps the server, a quarter of a second at a time.</summary>
    public void PlayUntil(Func<bool> condition, double mostSeconds = 3600)
    {
        const double StepSeconds = 0.25;
        for (double played = 0; !condition(); played += StepSeconds)
        {
            if (played > mostSeconds) throw new TestFault($"The battle stands at input {Battle?.pastPIAQueue.Count} in state {Battle?.dataModel.modelState}");
            server.Step(TimeSpan.FromSeconds(StepSeconds));
        }
    }

    public BattleConclusionContainer PlayToEnd()
    {
        PlayUntil(() => Conclusion != null);
        return Conclusion!;
    }

    /// <summary>Sends an input and waits for the room's answer.</summary>
    public GameOPResultCode Try(PlayerInputActionBase? input) =>
        Client.Ask<ResponseBase>(new BattlePlayerInputRequest(Room!.roomId, Client.Key, input)).ResultCode;

    /// <summary>Connects again and enters the room again, as a client does after a lost link or a restart.</summary>
    public void Resume()
    {
        isStepping = true;
        Client.TakeEvents<BattlePlayerInputEvent>();
        Client.Reconnect();
        Battle = null;
        enterRequest = 0;
        unanswered.Clear();
        if (Client.Ask<GetResumeBattleRoomResponse>(new GetResumeBattleRoomRequest(0, Client.Key)).roomSetting is { } room) Enter(room);
        isStepping = false;
    }

    public void Dispose() => server.Stepped -= Step;

    private void Step()
    {
        if (isStepping) return;
        using var entered = context.Enter();
        foreach (var match in Client.TakeEvents<StartMatchmakingEvent>()) Enter(match.roomSetting!);
        if (enterRequest > 0 && Client.AnswerTo(enterRequest) is EnterBattleRoomResponse answer) Begin(answer.Require());
        if (Battle == null) return;

        foreach (var arrived in Client.TakeEvents<BattlePlayerInputEvent>()) Run(arrived.pia!);
        Conclusion = Client.TakeEvents<FinishBattleEvent>().SingleOrDefault()?.container ?? Conclusion;
        // A rival's hidden trap makes the room refuse what looked like legal play: then it plays something else.
        if (unanswered.Exists(id => Client.AnswerTo(id)?.ResultCode == GameOPResultCode.BattleCard_TargetNotViable)) answeredAtInput = -1;
        unanswered.RemoveAll(id => Client.AnswerTo(id) != null);
        if (Answers && unanswered.Count == 0 && answeredAtInput != Battle.pastPIAQueue.Count) Answer(Battle);
    }

    private void Enter(ZezBattleRoomSetting room)
    {
        Room = room;
        enterRequest = Client.Send(new EnterBattleRoomRequest(room.roomId, room.password, Client.Key));
    }

    private void Begin(EnterBattleRoomResponse answer)
    {
        enterRequest = 0;
        answeredAtInput = -1;
        Battle = new FollowingBattle(answer.roomSetting!.battleSetting);
        foreach (var past in answer.resumeData!.pastPIA ?? []) Run(past);
        Conclusion = answer.resumeData.storedFinishBattleEvent?.container;
        Battle.OnAck = ack =>
        {
            if (Acknowledges) Client.Send(new SCAckRequest(Room!.roomId, Client.Key, ack));
        };
    }

    private void Run(PlayerInputActionBase input)
    {
        if (input.piaIndex != Battle!.pastPIAQueue.Count + 1) throw new TestFault($"Input {input.piaIndex} arrived after {Battle.pastPIAQueue.Count}");
        Battle.EnqueuePlayerInputAction(input);
        if (input.piaIndex != Battle.pastPIAQueue.Count) throw new TestFault($"The client's rules refuse the server's input {input.piaIndex}, {input}");
    }

    private void Answer(FollowingBattle battle)
    {
        answeredAtInput = battle.pastPIAQueue.Count;

        // In a campaign the client plays the rival too.
        foreach (var player in battle.runtimeModel.players.Where(player => player.playerIndex == Seat || battle.campaignController.hasData))
            battle.PassQuestionTo(battle.Attach(new RandomSeat(random) { Concedes = false }, player.playerIndex, Send));

        void Send(PlayerInputActionBase input) => unanswered.Add(Client.Send(new BattlePlayerInputRequest(Room!.roomId, Client.Key, input)));
    }
}
