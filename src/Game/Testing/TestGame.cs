using System.Runtime.ExceptionServices;
using Engine;
using Relay;

namespace ZarnGame.Game;

/// <summary>
/// The whole game in a test: a real server and any number of headless players on one virtual clock. A frame of any player is a frame of all
/// and of the server. When it is disposed, each player's copy of their data must equal the server's.
/// </summary>
public sealed class TestGame : IHeadlessPeer, IDisposable
{
    private readonly List<TestPlayer> players = [];
    private readonly int ownThread = Environment.CurrentManagedThreadId;
    private Exception? lastThrown;

    /// <param name="network">Connects over loopback sockets instead of inside the process.</param>
    /// <param name="configure">Changes the server's options: <c>options => options with { ForDevelopers = true }</c>.</param>
    /// <param name="faults">Makes a UDP network a poor one.</param>
    public TestGame(LinkProtocol? network = null, Func<ServerOptions, ServerOptions>? configure = null, DateTime? startedAt = null, LinkFaults? faults = null)
    {
        Server = new TestServer(configure, startedAt);
        Network = network is { } protocol ? new TestNetwork(Server, protocol, faults) : null;
        AppDomain.CurrentDomain.FirstChanceException += RememberException;
    }

    /// <summary>Also logs in clients without a screen, which are the cheapest way to have another person.</summary>
    public TestServer Server { get; }

    /// <summary>Members that the final comparison leaves out, by name or by path: "playerDBEntity.ELO".</summary>
    /// <remarks>Only viewers are told how the knockout's bracket changes.
    /// The lottery's pool grows all the time, and only its viewers are told. Union members' names and ratings come with the next
    /// union event, and donations that a player has missed are dropped once they are shown. Recommended friends aren't stored. The payment
    /// event is renewed when it is opened, as are the runs, scores and rewards of the union activities. Only the server drops announcements
    /// that are over.</remarks>
    public HashSet<string> NotCompared { get; } =
    [
        nameof(PlayerData.currentUnionActivity), nameof(PlayerData.unionShoppingActivity), nameof(UnionData.currentShopActUnionRecord),
        nameof(UnionData.currentShopActMemberRecord), nameof(UnionData.activityFighters), nameof(PlayerData.unionActivityLeaderboardRewardData),
        nameof(PlayerData.knockoutData), nameof(PlayerData.currentAnnouncement),
        nameof(PlayerData.loginData), nameof(PlayerData.serverRecommendPlayer), nameof(PlayerData.currentLottery),
        nameof(PlayerData.current_PayRankLeaderBoard), nameof(PlayerData.current_PayRankLeaderBoardSelfRankDic),
        nameof(UnionMemberData.memberTinyData), "playerUnion.unionDB.Score", nameof(PlayerData.notReceivedDonateCardNotifications),
    ];

    /// <summary>For every player; see <see cref="HeadlessHost.FrameLength"/>.</summary>
    public double FrameLength { get; init; } = HeadlessHost.FrameTime;

    /// <summary>What the start-up downloads from; published on first use.</summary>
    public StorageFolder Storage => field ??= new StorageFolder(Server.DataFolder).Publish();

    internal TestNetwork? Network { get; }

    bool IHeadlessPeer.IsAnswerAwaited => Network?.IsInFlight == true;

    /// <summary>A player who is logged in to a fresh account of this stage. Their world is the current one.</summary>
    public TestPlayer LogIn(AccountStage stage = AccountStage.New)
    {
        var player = AddPlayer(Server.CreateAccount(stage));
        player.LogIn();
        return player;
    }

    /// <summary>
    /// A player who has come into the lobby the real way, through start-up and login screen, with a prepared account or through the name entry.
    /// After <see cref="TestPlayer.Restart"/>, <see cref="TestPlayer.Launch"/> takes the same way again.
    /// </summary>
    public TestPlayer Launch(AccountStage? stage = null)
    {
        var player = AddPlayer();
        if (stage is { } prepared)
        {
            var login = Server.CreateAccount(prepared);
            player.DeveloperLogin = new DeveloperLogin(login.LoginMethod, login.LoginToken, login.Pwd);
        }
        player.Launch();
        if (stage is null or AccountStage.New) player.Host.Click(player.WaitFor<NewPlayerEnterNameV2Panel>().NamePanel.confirmBtn.Object);
        player.WaitFor<MainPanel>();
        player.WaitForAnswers();
        return player;
    }

    /// <summary>A player who has just confirmed the proposed name. If the server guides new players, the first fight comes next.</summary>
    public TestPlayer Register()
    {
        var player = AddPlayer();
        player.Launch();
        player.Host.Click(player.WaitFor<NewPlayerEnterNameV2Panel>().NamePanel.confirmBtn.Object);
        return player;
    }

    /// <summary>A player whose program is open and knows its server, but who isn't logged in: for tests of the start-up and the login.</summary>
    public TestPlayer AddPlayer(LoginData? credentials = null, Device? device = null)
    {
        var player = new TestPlayer(this, credentials, seed: players.Count + 1, device);
        players.Add(player);
        player.Start();
        return player;
    }

    /// <summary>Sets the calendar forward or back at once, for the server and every player.</summary>
    public void MoveDate(TimeSpan offset)
    {
        Server.MoveDate(offset);
        foreach (var player in players.Where(static player => player.IsRunning))
        {
            using (player.Host.World.Enter())
                TimeControl.SetServerDatetime(Server.Now);
        }
    }

    /// <summary>Restarts the server as after a crash, and waits until the players who were online have reconnected by themselves.</summary>
    public void RestartServer()
    {
        var online = players.FindAll(static player => player.IsOnline);
        Server.Restart();
        foreach (var player in online) player.WaitUntilOnline();
    }

    /// <summary>Restarts the server and every player's program, and logs them in again.</summary>
    public void Restart()
    {
        CompareCopies();
        foreach (var player in players) player.Quit();
        Server.Restart();
        foreach (var player in players) player.Restart();
    }

    /// <summary>Lets the messages on their way arrive, and fails unless each online player's copy of their data equals the server's.</summary>
    public void CompareCopies()
    {
        foreach (var player in players.Where(static player => player.IsOnline))
        {
            player.WaitForAnswers();
            var differences = DifferencesOf(player);
            if (differences.Count > 0)
            {
                // What the server has just done by its clock may still be on its way.
                player.WaitForAnswers();
                differences = DifferencesOf(player);
            }
            if (differences.Count > 0)
                throw new TestFault($"The client's copy of player {player.Key} differs from the server's:\n{string.Join('\n', differences)}");
        }
    }

    private List<string> DifferencesOf(TestPlayer player)
    {
        var (own, stored) = (player.Data, Server.PlayerDataOf(player.Key));
        return player.Read(() => RecordComparison.Compare(own, stored, NotCompared));
    }

    public void Dispose()
    {
        AppDomain.CurrentDomain.FirstChanceException -= RememberException;
        try
        {
            using (Server)
            using (Network)
                End();
        }
        catch (Exception fault) when (lastThrown != null)
        {
            // An exception from here replaces the one that may be ending the test, so both are reported.
            throw new AggregateException(lastThrown, fault);
        }
    }

    void IHeadlessPeer.Step(TimeSpan passed)
    {
        Network?.Collect();
        Server.Step(passed);
    }

    /// <summary>Makes a new host step with the server and the other players.</summary>
    internal void Join(TestPlayer joining)
    {
        joining.Host.AddPeer(this);
        players.Find(player => player != joining && player.IsRunning)?.Host.StepTogetherWith(joining.Host);
    }

    private void End()
    {
        try
        {
            CompareCopies();
        }
        finally
        {
            foreach (var player in Enumerable.Reverse(players)) player.End();
        }
    }

    private void RememberException(object? sender, FirstChanceExceptionEventArgs thrown)
    {
        if (Environment.CurrentManagedThreadId == ownThread) lastThrown = thrown.Exception;
    }
}
