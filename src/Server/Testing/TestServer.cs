using System.Collections.Concurrent;
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// A real server with a temporary data folder, a virtual clock and a fixed seed, stepped by the calling thread. An error that the server logs
/// fails the test.
/// </summary>
public sealed class TestServer : IDisposable
{
    public static readonly DateTime DefaultStart = new(2026, 1, 1, 12, 0, 0);
    public static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 60.0);

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tolvane-server-");
    private readonly ConcurrentQueue<string> errors = new();
    private readonly ServerOptions options;
    private GameServer? running;
    private int loginsMade;

    /// <param name="configure">Changes the options: <c>options => options with { ForDevelopers = true }</c>.</param>
    public TestServer(Func<ServerOptions, ServerOptions>? configure = null, DateTime? startedAt = null)
    {
        Clock = new TestClock(startedAt ?? DefaultStart);
        options = new ServerOptions(folder.FullName)
        {
            Clock = Clock,
            Seed = 1,
            Log = LogSinks.StandardError with { Error = errors.Enqueue },
            PasswordIterations = 1,
            GuidesNewPlayers = false,
            RunsBackgroundWorkInline = true,
            VerifiesPeeks = true,
        };
        options = configure?.Invoke(options) ?? options;
        Start();
    }

    /// <summary>Raised after every step, for helpers that play a client's part.</summary>
    public event Action? Stepped;

    public TestClock Clock { get; }

    public InProcessEndpoint Endpoint { get; } = new();

    /// <summary>A restart replaces it, and all its services.</summary>
    public GameServer Server => running ?? throw new InvalidOperationException("The server is stopped.");

    public bool IsRunning => running != null;

    public DateTime Now => Clock.GetLocalNow().DateTime;

    public string DataFolder => options.DataFolder;

    /// <summary>Tables that the test has brought, or <c>null</c>.</summary>
    public TableSet? OwnTables => options.Tables;

    /// <summary>A test that provokes errors switches this off and reads them with <see cref="TakeErrors"/>.</summary>
    public bool FailsOnErrors { get; set; } = true;

    public T Get<T>() where T : ServerService => Server.Get<T>();

    /// <inheritdoc cref="GameServer.Run{T}"/>
    public T Run<T>(Func<T> work) => Server.Run(work);

    /// <inheritdoc cref="GameServer.Run{T}"/>
    public void Run(Action work) => Server.Run(work);

    /// <summary>A client without a screen that is logged in to a fresh account of this stage.</summary>
    public TestClient LogIn(AccountStage stage = AccountStage.New)
    {
        var client = Connect(CreateAccount(stage));
        client.LogIn().Require();
        return client;
    }

    /// <summary>A client that is connected but not logged in. Without credentials it gets new ones, which have no account yet.</summary>
    /// <param name="address">The IP address to come from. There are limits for each but this machine's own.</param>
    public TestClient Connect(LoginData? credentials = null, string address = "127.0.0.1") => new(this, credentials ?? NewCredentials(), address);

    /// <summary>Stores an account of this stage.</summary>
    /// <returns>Its key and credentials, with the password in the form in which it travels.</returns>
    public LoginData CreateAccount(AccountStage stage = AccountStage.New, LoginData? credentials = null) => Run(() =>
    {
        var login = credentials?.Clone() ?? NewCredentials();
        var account = Server.Accounts.Create();
        login.PlayerKey = account.Key;
        Get<Logins>().Attach(account, login);
        account.Data.SetFlag(PlayerData.SkipFirstVisits, "true");
        for (var reached = AccountStage.WeekOld; reached <= stage; reached++)
        {
            foreach (var hook in Server.All<IAccountStageHook>()) hook.Advance(account, reached);
        }
        return login;
    });

    /// <summary>A copy of the account as a restart would read it.</summary>
    public Account StoredAccount(string playerKey) => Run(() => StoredForm.Read<Account>(StoredForm.Write(Server.Accounts[playerKey])));

    /// <summary>What the player's client would get if it logged in now.</summary>
    public PlayerData PlayerDataOf(string playerKey) => Run(() => Server.Accounts.PlayerDataOf(Server.Accounts[playerKey]));

    /// <summary>Changes a stored account directly, to set up a test.</summary>
    public void Change(string playerKey, Action<PlayerData> change) => Run(() => change(Server.Accounts[playerKey].Data));

    /// <summary>How much of one kind these rewards give by their rows, for tests that hold whatever the tables pay.</summary>
    /// <param name="rewardIds">Called where the tables can be read.</param>
    public int AmountOf(RewardType kind, Func<IEnumerable<string>> rewardIds) => Run(() =>
        rewardIds().Select(static id => RewardContentExcelManager.Instance.GetDataByID(id)!)
            .Where(row => row.rewardType == kind).Sum(static row => row.rewardQuantity));

    /// <summary>How much of one kind a place on a leaderboard pays.</summary>
    public int PrizeOf(RewardType kind, string boardId, int rank) =>
        AmountOf(kind, () => LeaderBoardRewardManager.Instance.GetReward(boardId, rank, -1)!.rewardPool);

    /// <summary>The computer's seats give up, so that the player wins the battle.</summary>
    public void WinBattleOf(string playerKey) => Run(() =>
    {
        var room = Get<BattleRooms>().RoomOf(playerKey)!;
        for (var seat = 0; seat < room.Seats.Count; seat++)
            if (!room.Seats[seat].IsPerson) room.Leave(seat);
    });

    /// <summary>Sets the lives in a person's battle. Call it as soon as the room is there: nobody may have entered.</summary>
    public void SetLives(string playerKey, int own, int others) => Run(() =>
    {
        var room = Get<BattleRooms>().RoomOf(playerKey)!;
        foreach (var (seat, info) in room.Setting.battleSetting.playerInfoList.Index()) info.forceMaxLife = seat == room.SeatOf(playerKey) ? own : others;
    });

    /// <summary>As if the battle of this person had begun under the rules of an earlier version. The next start closes its room.</summary>
    public void OutdateBattleOf(string playerKey) => Run(() =>
        Get<RoomTable>()[Server.Accounts.Peek(playerKey)!.Player.RoomID].Setting.battleSetting.gameVersion -= 100);

    /// <summary>
    /// Plays a person's battle to its end at once, with a computer player in their seat. Its result comes when the person enters the room.
    /// </summary>
    /// <param name="personalityId"><c>null</c> for <see cref="StagedFight.StandIn"/>.</param>
    public void PlayBattleOf(string playerKey, string? personalityId = null) => Run(() =>
    {
        var room = Get<BattleRooms>().RoomOf(playerKey)!;
        var setting = Serializer.DeepClone(room.Setting.battleSetting);
        setting.playerInfoList[room.SeatOf(playerKey)].aiCardUsageLimit = EAICardUsageLimit.Rank4;
        foreach (var input in ComputerBattle.Play(setting, [.. room.Seats.Select(seat => seat.PersonalityId ?? personalityId ?? StagedFight.StandIn)]).Inputs)
            Get<RoomInputTable>().Add(room.Id, input);
        room.Load();
    });

    /// <summary>Lets time pass, and does the work that is due.</summary>
    public void Step(TimeSpan passed = default)
    {
        Clock.Advance(passed);
        running?.Step();
        ThrowOnErrors();
        Stepped?.Invoke();
    }

    /// <summary>Steps through the time frame by frame.</summary>
    public void Wait(double seconds)
    {
        for (var frames = (int)Math.Ceiling(seconds / Frame.TotalSeconds); frames > 0; frames--) Step(Frame);
    }

    public void WaitUntil(Func<bool> condition, string what, double mostSeconds = 60)
    {
        for (var waited = TimeSpan.Zero; !condition(); waited += Frame)
        {
            if (waited.TotalSeconds > mostSeconds) throw new TestFault($"After {mostSeconds} s still waiting until {what}");
            Step(Frame);
        }
    }

    /// <summary>Sets the calendar forward or back at once. Calendar jobs run; timers don't notice.</summary>
    public void MoveDate(TimeSpan offset)
    {
        Clock.MoveDate(offset);
        Step();
    }

    /// <summary>Ends the server as a crash would: all links break, and only what was committed is left.</summary>
    public void Stop()
    {
        Endpoint.Acceptor = null;
        running?.Dispose();
        running = null;
    }

    public void Start()
    {
        running = new GameServer(options);
        Endpoint.Acceptor = running.Acceptor;
        Step();
    }

    public void Restart()
    {
        Stop();
        Start();
    }

    public IReadOnlyList<string> TakeErrors()
    {
        List<string> taken = [];
        while (errors.TryDequeue(out string? error)) taken.Add(error);
        return taken;
    }

    public void Dispose()
    {
        Stop();
        folder.Delete(recursive: true);
        ThrowOnErrors();
    }

    private void ThrowOnErrors()
    {
        if (FailsOnErrors && !errors.IsEmpty) throw new TestFault(string.Join('\n', TakeErrors()));
    }

    private LoginData NewCredentials() =>
        new() { LoginMethod = LoginType.Normal, LoginToken = $"tester{++loginsMade}", Pwd = Guid.NewGuid().ToString("N"), loginLanguage = "en" };
}
