/*
 * Runs two players alone, together on one thread and on a thread each, and compares what they
 * wrote down about the static state they could see. In every frame a Client notes that state,
 * notes it again from a worker, and puts a question to the ServerLoop, which answers when it is
 * next stepped. OnOneThread lets the first host drive the other hosts and the server, while
 * OnThreeThreads steps the server by itself, so questions and answers cross threads. Both return
 * the server's diary first, so their arrays can be compared directly.
 */
using System.Collections.Concurrent;
using Engine;

namespace ZarnGame;

/// <summary>Two clients and a server in one process. Each keeps a diary of everything it can see.</summary>
public class IsolationTests
{
    private const int Frames = 20;

    /// <summary>
    /// The two players differ in seed, year, language and mode, so a value that leaks from one to
    /// the other changes a diary.
    /// </summary>
    private static readonly Player Ann = new("Ann", Seed: 1, new DateTime(2030, 1, 1), "en", EBattelControlSimplifiedMode.Normal);
    private static readonly Player Bo = new("Bo", Seed: 2, new DateTime(2040, 6, 1), "zh", EBattelControlSimplifiedMode.TotalSimplified);

    [Fact]
    public async Task NobodySeesAnythingOfAnotherOnOneThreadOrOnThree()
    {
        var annAlone = OnOneThread(Ann);
        var boAlone = OnOneThread(Bo);
        // Index 0 of each run is the server's diary, so this is the server, Ann, Bo: the order in
        // which a run with both returns them.
        string[] alone = [annAlone[0], annAlone[1], boAlone[1]];

        // The server's lines must not depend on who was playing. A greeting that leaked to its
        // listener would name Ann in one diary and Bo in the other.
        Assert.Equal(annAlone[0], boAlone[0]);
        Assert.Equal(alone, OnOneThread(Ann, Bo));
        Assert.Equal(alone, await OnThreeThreads(Ann, Bo));
        // Guards the comparison itself: with another seed the diary has to change, or equal
        // diaries would prove nothing about the random numbers.
        Assert.NotEqual(annAlone[1], OnOneThread(Ann with { Seed = 3 })[1]);
    }

    [Fact]
    public void EachReadsItsOwnClockLanguageAndLogAlsoOnAWorker()
    {
        var diaries = OnOneThread(Ann, Bo);

        Assert.Contains("server: 2050 ja Normal", diaries[0]);
        foreach (var (player, diary) in new[] { Ann, Bo }.Zip(diaries[1..]))
        {
            Assert.Contains($"worker: {player.Start.Year} {player.Language} {player.Mode}", diary);
            Assert.Contains($"event from {player.Name}", diary);
            Assert.Contains($"error of {player.Name}", diary);
            Assert.Contains($"web log {player.Name}", diary);
            // The question asked in the last frame is answered while the clock still shows that
            // frame, and with the server's year and language instead of the player's.
            Assert.Contains($"frame {Frames}: room: 2050 ja Normal", diary);
        }
    }

    [Fact]
    public void TwoBattlesAreShownOnOneThread()
    {
        using HeadlessHost first = Open(seed: 1), second = Open(seed: 2);
        // Both battles are already set up here, so the second one was opened while the first
        // existed.
        first.StepTogetherWith(second);

        foreach (var host in new[] { first, second })
        {
            host.WaitUntil(static () => ClientBattleControllerBase.Instance?.runtimeModel?.turnCount > 1, "the second round", mostFrames: 6000);
            Assert.Same(host.Find<BattleHost>().Controller, ClientBattleControllerBase.Instance);
            Assert.Same(host.Find<OverlapUIManager>(), OverlapUIManager.Instance);
        }

        static HeadlessHost Open(int seed)
        {
            var host = new HeadlessHost(320, 180) { Seed = seed };
            GameWorld.Enter();
            LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
            LocalBattleScene.Start(new WatchedBattleController(), new RandomSetup(Players: 2).Make());
            return host;
        }
    }

    /// <returns>The server's diary, then the players'.</returns>
    private static string[] OnOneThread(params Player[] players)
    {
        using var server = new ServerLoop();
        var clients = Array.ConvertAll(players, player => new Client(player, server));
        try
        {
            // The first round of this loop passes the first host to itself; the later ones tie the
            // others to it, so the single Step below moves them all.
            foreach (var client in clients) clients[0].Host.StepTogetherWith(client.Host);
            clients[0].Host.AddPeer(server);
            clients[0].Host.Step(Frames);
            // The diaries are read before the finally block disposes the hosts, because Diary
            // still asks the host for its errors and its data folder.
            return [server.Diary, .. clients.Select(static client => client.Diary())];
        }
        finally
        {
            foreach (var client in clients) client.Host.Dispose();
        }
    }

    private static async Task<string[]> OnThreeThreads(params Player[] players)
    {
        using var server = new ServerLoop();
        // Each client is created on the thread that steps it. WhenAll keeps the order of the
        // players, whichever finishes first.
        var clients = Task.WhenAll(players.Select(player => OnOwnThread(() =>
        {
            var client = new Client(player, server);
            using var host = client.Host;
            host.AddPeer(client);
            host.Step(Frames);
            return client.Diary();
        })));
        var serverDiary = await OnOwnThread(() =>
        {
            // Exactly as many timed steps as the clients have frames, which gives the server's
            // diary a fixed number of lines however the threads run.
            for (var frame = 0; frame < Frames; frame++) server.Step(TestServer.Frame);
            // Steps without time only answer questions, which clients that lag behind still need.
            // A client that fails also completes the task, so the loop ends and the await below
            // throws.
            for (; !clients.IsCompleted; Thread.Sleep(1)) server.Step(TimeSpan.Zero);
            return server.Diary;
        });
        return [serverDiary, .. await clients];

        // LongRunning asks for a dedicated thread, as the work blocks for the whole run and would
        // otherwise hold a pool thread.
        static Task<string> OnOwnThread(Func<string> work) => Task.Factory.StartNew(work, TaskCreationOptions.LongRunning);
    }

    /// <summary>What the rules' static fronts give the caller. The time of day is left out for those who can't expect one.</summary>
    private static string Look(string who, bool withTime = true) =>
        $"{who}: {TimeControl.GetNowTime().Year} {Localizer.LanguageName} {BattleController.simplifiedMode} " +
        $"{Localizer.GetLocalization("UICommonText", "You")} {RandomGenerator.nextInt(0, int.MaxValue)} {(withTime ? TimeControl.GetNowTime().Ticks : 0)}";

    private sealed record Player(string Name, int Seed, DateTime Start, string Language, EBattelControlSimplifiedMode Mode);

    private sealed record Greeting(string From);

    /// <summary>The real server, with a room for each player that answers questions.</summary>
    private sealed class ServerLoop : IHeadlessPeer, IDisposable
    {
        private readonly TestServer server = new(static options => options with { Seed = 99 }, new DateTime(2050, 3, 1));
        /// <summary>
        /// Filled by the clients' threads and emptied by the one that steps the server.
        /// </summary>
        private readonly ConcurrentQueue<(Player Asker, Action<string> Answer)> questions = new();
        /// <summary>
        /// A room is kept between questions, so its random numbers continue from one answer to the
        /// next.
        /// </summary>
        private readonly Dictionary<Player, GameContext> rooms = [];
        private readonly List<string> diary = [];

        public ServerLoop() => server.Run(() =>
        {
            GameContext.Current.Language = "ja";
            EventSystem<Greeting>.Instance.RegisterListener(greeting => diary.Add($"event from {greeting.From}"));
        });

        public string Diary => string.Join('\n', diary);

        public bool IsAnswerAwaited => !questions.IsEmpty;

        /// <summary>
        /// Only queues the question. The answer runs later, inside Step, on the thread that steps
        /// the server.
        /// </summary>
        public void Ask(Player asker, Action<string> answer) => questions.Enqueue((asker, answer));

        /// <summary>
        /// The server moves first, then notes its own state if time has passed, then empties the
        /// queue. Each answer is worked out inside the server but handed over after server.Run has
        /// returned.
        /// </summary>
        public void Step(TimeSpan passed)
        {
            server.Step(passed);
            if (passed > TimeSpan.Zero) server.Run(() => diary.Add(Look("server")));
            while (questions.TryDequeue(out var question)) question.Answer(server.Run(() => AnswerInRoom(question.Asker)));
        }

        public void Dispose() => server.Dispose();

        private string AnswerInRoom(Player asker)
        {
            // The seed is the length of the name, 3 for Ann and 2 for Bo, so a room's numbers do
            // not depend on who else plays or who asks first.
            if (!rooms.TryGetValue(asker, out var room)) rooms[asker] = room = GameContext.Current.WithRandom(new SeededRandom(asker.Name.Length));
            using var scope = room.Enter();
            CustomWebLog.Send("server", "", null);
            // Without the time, because on three threads the server's clock at the moment of an
            // answer is not tied to the asker's frame.
            return Look("room", withTime: false);
        }
    }

    /// <summary>Uses each kind of state in every frame. As a peer it stands for a server on another thread.</summary>
    private sealed class Client : IHeadlessPeer
    {
        /// <summary>
        /// The worker writes here too, and on three threads so does the server's thread when it
        /// answers.
        /// </summary>
        private readonly ConcurrentQueue<string> diary = new();
        private readonly Player player;
        private readonly ServerLoop server;
        /// <summary>
        /// Volatile because one thread sets it and another may clear it.
        /// </summary>
        private volatile bool isAnswerAwaited;

        public Client(Player player, ServerLoop server)
        {
            this.player = player;
            this.server = server;
            // Play logs an error in every frame on purpose, so errors must not fail the host;
            // Diary collects them instead.
            Host = new HeadlessHost(320, 180, startedAt: player.Start) { Seed = player.Seed, FailsOnErrors = false };
            GameWorld.Enter();
            GameExcelManagerLoader.initialLocalization(player.Language);
            BattleController.simplifiedMode = player.Mode;
            Config.CLOUD_SHARE_STORAGE_PATH = player.Name;
            DataPass.SetParameter("owner", player.Name);
            CustomWebLog.Send = (name, _, _) => diary.Enqueue($"web log {name}");
            EventSystem<Greeting>.Instance.RegisterListener(greeting => diary.Enqueue($"event from {greeting.From}"));
            // Diary lists the files of the data folder, so a folder shared by two clients would
            // show the other's name.
            File.WriteAllText(Path.Combine(Host.World.Device.DataFolder, player.Name), "");
            new SceneObject(player.Name).AddComponent(new EveryFrame(Play));
        }

        public HeadlessHost Host { get; }

        public bool IsAnswerAwaited => isAnswerAwaited;

        /// <summary>
        /// Nothing to do: on three threads the server has a loop of its own, and this peer only
        /// tells whether an answer is still due.
        /// </summary>
        public void Step(TimeSpan passed) { }

        public string Diary() => string.Join(
            '\n', [.. diary, .. Host.TakeErrors(), .. Directory.GetFiles(Host.World.Device.DataFolder).Select(Path.GetFileName)]);

        private void Play()
        {
            // Read again in every frame, so the value must stay in place.
            DataPass.GetParameter("owner", out object? owner, deleteOnGet: false);
            diary.Enqueue($"{Look("frame")} {owner} {Config.CLOUD_SHARE_STORAGE_PATH} {World.Current.Roots.Count}");
            var worker = new Thread(() =>
            {
                diary.Enqueue(Look("worker"));
                EventSystem<Greeting>.Instance.SendEvent(new Greeting(player.Name));
                CustomWebLog.Send(player.Name, "", null);
                MorviaLogger.m_errorLogger($"error of {player.Name}");
            });
            worker.Start();
            // Waiting here puts the worker's lines at a fixed place in the diary; without it two
            // runs could not be compared.
            worker.Join();

            // Set before asking. On another thread the answer may come at once, and setting the
            // flag afterwards would leave it true with nothing to clear it.
            isAnswerAwaited = true;
            server.Ask(player, answer =>
            {
                // The line is written before the flag is cleared, so whoever sees the flag down
                // can rely on the answer being in the diary.
                diary.Enqueue($"frame {Host.World.Clock.FrameCount}: {answer}");
                isAnswerAwaited = false;
            });
        }
    }

    private sealed class EveryFrame(Action play) : Component
    {
        protected override void OnFrame() => play();
    }
}
