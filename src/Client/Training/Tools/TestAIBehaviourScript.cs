/*
 * Measures how many nodes the minimax search visits on a generated duel and how long that takes.
 * Both tests get a new search from PrepareSearch, which starts a battle and wraps it in a step
 * handler with a score calculator. Test_Time holds its caller until the search ends, while
 * TestAIThread leaves the work to the thread pool and reports progress as it waits. Report sends
 * each line to both the log and the screen.
 */
using System.Diagnostics;
using Engine;
using ZarnGame.MiniMaxAI;

namespace ZarnGame.Client;

/// <summary>Times the look-ahead on a generated battle: S searches to depth 4 on the main thread, T to depth 5 on a worker.</summary>
public sealed class TestAIBehaviourScript : Component
{
    private const int TestArenaLevel = 3;
    private const int CharacterLevel = 3;
    private static readonly IReadOnlyList<int> TestDeck = [15, 13, 2, 4, 5, 16, 8, 9];
    private static readonly IReadOnlyList<string> DefaultPersonalities = ["Pe00001", "Pe00002"];

    /// <summary>Shows the latest line of the log.</summary>
    [Part] private Text report = null!;

    /// <summary>
    /// Each search gets this token, so destroying the component signals a search that is still
    /// running.
    /// </summary>
    [NotCopied] private readonly CancellationTokenSource destroyed = new();

    /// <summary>A started duel whose seats have no executors.</summary>
    public static BattleController GenerateBattleController(IReadOnlyList<int>? deck, IReadOnlyList<string>? personalities, int arenaLevel)
    {
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, arenaLevel, EArenaType.Standard);
        for (var seat = 0; seat < 2; seat++)
        {
            // A missing list, a short one or a null entry falls back to the default of that seat:
            // with a single personality given, seat 1 gets Pe00002.
            var personality = personalities?.ElementAtOrDefault(seat) ?? DefaultPersonalities[seat];
            var info = setting.playerInfoList[seat] = BattlePlayerInfo.GetAIPlayerInfo(personality, false, EAICardUsageLimit.Rank4).battlePlayerInfo;
            info.playerAccountId = $"player_{seat}";
            info.belongRace = seat;
            info.wrapperForGrowthLv = new();
            // This sets the levels of all cards.
            if (deck is not null) info.SetFakeDeckData([.. deck]);
            // Must follow the deck change, which would otherwise overwrite this level and may
            // decide which character the deck holds.
            info.playerCardsLevelTable[info.playerDeck.CharacterCardId] = CharacterLevel;
        }
        setting.gameMode = EGameMode.Local;
        setting.startRule = new();
        setting.initAsServer();
        var controller = new HeadlessBattleController();
        controller.SetData(setting);
        controller.SetInputs([]);
        controller.Init();
        controller.StartGame();
        return controller;
    }

    public void Test_Time(int depth)
    {
        var search = PrepareSearch(depth);
        var time = Stopwatch.StartNew();
        // Called from OnFrame, this holds up the frame until the search is done.
        search.FindBestTurn();
        Report($"Nodes count = {search.Visited}, time = {time.Elapsed}");
    }

    public async Task TestAIThread(int depth)
    {
        var search = PrepareSearch(depth);
        var time = Stopwatch.StartNew();
        // The loop below wakes after each second without a result and reports a snapshot of
        // Visited while the worker is still counting.
        var running = Task.Run(search.FindBestTurn);
        while (await Task.WhenAny(running, Delay.Seconds(1)) != running) Report($"wait for 1s, count = {search.Visited}");
        // The task has ended by now; awaiting it rethrows an exception from the search, so that no
        // result is reported for a failed run.
        await running;
        Report($"AIDecisions: time elapsed = {time.Elapsed}, count = {search.Visited}");
    }

    protected override void OnFrame()
    {
        if (World.Current.Input.WentDown(Key.S)) Test_Time(4);
        if (World.Current.Input.WentDown(Key.T)) TestAIThread(5).Forget();
    }

    protected override void OnDestroyed() => destroyed.Cancel();

    /// <summary>
    /// A depth of 4 reaches MiniMaxSearch as 3, and 5 as 4. Each call generates its own battle, so
    /// one run does not search a position that another has changed.
    /// </summary>
    private MiniMaxSearch PrepareSearch(int depth)
    {
        var battle = GenerateBattleController(TestDeck, null, TestArenaLevel);
        var score = new ScoreCalculator(0, new AIPlayerData { LevelOneWonderPoint = 100, treatManaRatio = 0.3f });
        Report($"Start Test depth = {depth}");
        // The current position counts as depth 1.
        return new MiniMaxSearch(new ThreeDiceStepControllerHandler(battle, 2, score, useOneCardRound: 2), depth - 1, destroyed.Token);
    }

    private void Report(string line)
    {
        Log.Info(line);
        report.Content = line;
    }
}
