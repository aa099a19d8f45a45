using System.Diagnostics;
using Engine;
using Relay;

namespace ZarnGame.Game;

/// <summary>One player of a <see cref="TestGame"/>: a headless client on a device that outlives its restarts.</summary>
public sealed class TestPlayer
{
    private const int MostFrames = 3600;

    private readonly TestGame game;
    private readonly int seed;
    private HeadlessHost? host;

    internal TestPlayer(TestGame game, LoginData? credentials, int seed, Device? device)
    {
        this.game = game;
        this.seed = seed;
        Credentials = credentials;
        Device = device ?? new Device();
        Links = new InProcessLinks(game.Server.Endpoint);
    }

    /// <summary>Clicks, looks and waits. Stepping or searching it makes this player's world the current one; a restart replaces it.</summary>
    public HeadlessHost Host => host ?? throw new InvalidOperationException("The player's program isn't running.");

    /// <summary>Changed while the program is closed, it is another start on another machine, or on what is left of the same one.</summary>
    public Device Device { get; set; }

    /// <summary><c>null</c> for a player who logs in through the game's own screens.</summary>
    public LoginData? Credentials { get; }

    /// <summary>Inside the process: for staying offline, or for cutting the link at a certain message.</summary>
    public InProcessLinks Links { get; }

    public string Key => Credentials?.PlayerKey ?? Data.playerDBEntity!.PlayerKey;

    /// <summary>The client's copy of the player. Every login replaces it.</summary>
    public PlayerData Data => Read(static () => ClientDataController.Instance.fromServerData.playerData);

    /// <summary>A copy of what the server has stored.</summary>
    public PlayerData Stored => game.Server.StoredAccount(Key).Data;

    /// <summary>The account that <see cref="Launch"/> logs in to; <c>null</c> for the device's own.</summary>
    public DeveloperLogin? DeveloperLogin { get; set; }

    public bool IsRunning => host != null;

    /// <summary>Both sides agree that the player is logged in, and the player's data has arrived.</summary>
    public bool IsOnline =>
        IsRunning
        && Read(static () => MPClientWrapperBase.Instance.GetMasterClient?.State == RelayClientState.LoggedIn && ConnectionController.Instance.IsPlayerLoaded)
        && game.Server.IsRunning
        && game.Server.Server.Presence.IsOnline(Key);

    /// <summary>Runs client code in this player's world, and waits for the answers to the requests it sends.</summary>
    public void Do(Action action)
    {
        using (Host.World.Enter())
            action();
        WaitForAnswers();
    }

    /// <summary>Reads something in this player's world.</summary>
    public T Read<T>(Func<T> read)
    {
        using (Host.World.Enter())
            return read();
    }

    /// <summary>Changes the account on the server and gives the client a fresh copy, to set up a test.</summary>
    public void Change(Action<PlayerData> change)
    {
        game.Server.Change(Key, change);
        Do(() => ClientDataController.Instance.Install(game.Server.PlayerDataOf(Key)));
    }

    /// <summary>Logs in with the <see cref="Credentials"/>, past the start-up and the login screen.</summary>
    public void LogIn()
    {
        using (Host.World.Enter())
        {
            if (!OverlapUIManager.HasInstance) InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
            ConnectionController.Instance.SendLoginRequest(Credentials!.Clone(), shouldHashPwd: false);
        }
        WaitUntilOnline();
    }

    /// <summary>Runs the real start-up and the login screen. It returns at once; see <see cref="WaitFor{T}"/>.</summary>
    /// <param name="storage">Answers in place of the server's storage.</param>
    public void Launch(HttpMessageHandler? storage = null)
    {
        using (Host.World.Enter())
        {
            ServerRoute.Current.Storage = new StorageClient(InProcessStorage.Address, storage ?? new InProcessStorage(game.Storage));
            DeveloperLogin.Current = DeveloperLogin;
            ZarnGameInit.Instance.BakesSprites = false;
            GameStart.Launch();
        }
    }

    /// <summary>Steps until that screen is open and has finished coming in.</summary>
    public T WaitFor<T>() where T : UIBase
    {
        WaitFor(() => Loaded() is { IsOpen: true, IsShow: true }, $"{typeof(T).Name} is shown");
        Host.Wait(0.4);
        return Loaded() is { } screen ? screen : throw new TestFault($"{typeof(T).Name} was shown, but has gone again");

        T? Loaded() => Read(static () => OverlapUIManager.Instance.IsPanelExist<T>() ? OverlapUIManager.Instance.GetPanel<T>() : null);
    }

    /// <summary>Steps until the condition holds. Workers take real time, so this waits for up to a minute of it.</summary>
    public void WaitFor(Func<bool> condition, string what)
    {
        var watch = Stopwatch.StartNew();
        for (var frame = 0; !condition(); frame++)
        {
            if (frame > MostFrames && watch.Elapsed > TimeSpan.FromMinutes(1))
                throw new TestFault($"Still waiting until {what}; on top is {Read(static () => OverlapUIManager.Instance.GetTopUI())}");
            Host.Step();
        }
    }

    /// <summary>Breaks the connection. The client then reconnects by itself; see <see cref="WaitUntilOnline"/>.</summary>
    public void CutLink()
    {
        Links.Cut();
        game.Network?.Cut(this);
        Host.Step();
    }

    public void WaitUntilOnline()
    {
        Host.Step();
        Host.WaitUntil(() => IsOnline, "the player is online", MostFrames);
        WaitForAnswers();
    }

    /// <summary>Steps until every request is answered and everything that has arrived is handled; at least two frames.</summary>
    public void WaitForAnswers()
    {
        Host.Step(2);
        Host.WaitUntil(() => !IsWaitingForAnswers, "every request is answered", MostFrames);
    }

    /// <summary>Also while the connection is lost: unanswered requests are sent again after the next login.</summary>
    public bool IsWaitingForAnswers => Read(static () => MPClientWrapperBase.Instance.IsWaiting || ConnectionController.Instance.HasQueuedMessages);

    /// <summary>Closes the program, as the window's close button would.</summary>
    public void Quit()
    {
        host?.Dispose();
        host = null;
    }

    /// <summary>Closes the program if it runs, opens it on the same device, and logs in again if the player has <see cref="Credentials"/>.</summary>
    public void Restart()
    {
        Quit();
        Start();
        if (Credentials != null) LogIn();
    }

    internal void Start()
    {
        host = new HeadlessHost(device: Device, startedAt: game.Server.Now) { Seed = seed, FrameLength = game.FrameLength };
        host.World.WaitsForWorkers = true;
        GameWorld.Enter();
        GameContent.Install();
        if (game.Server.OwnTables is { } tables) GameContext.Current.Tables = tables;
        ServerRoute.Current.Links = Links;
        game.Network?.Route(this);
        game.Join(this);
    }

    internal void End()
    {
        Quit();
        Device.Dispose();
    }
}
