/*
 * Plays whole random battles without any input from the test and checks that each is shown to its
 * end. TestedBattle remembers the action shown last and wraps each handler in a Witness, which
 * lists an action when its showing begins and strikes it off when the handler reports it finished.
 * The main loop steps the host until the game-over action arrives and fails if one action stays
 * too long. Afterwards the list must be empty, and so must the stage, apart from a few known
 * leftovers.
 */
using Engine;

namespace ZarnGame;

public sealed class LocalBattleTests
{
    /// <summary>Nothing that is shown may take longer.</summary>
    private const int MostFramesOfAnAction = 60 * 20;

    /// <summary>Hidden, or played to the end, and cleared away with the stage.</summary>
    private static readonly string[] Unseen = ["DownwardArrow", "HPBar", "ClickEffect0"];

    /// <summary>
    /// Each seed gives one repeatable battle, so a failure can be played again with the same
    /// numbers.
    /// </summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(10, 2)]
    [InlineData(24, 4)]
    public void ABattleIsShownToItsEnd(int seed, int players)
    {
        using var host = new HeadlessHost(960, 540) { Seed = seed };
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        GameOverDA? end = null;
        var battle = new TestedBattle
        {
            OnBrokenStep = static (action, fault) => throw new InvalidOperationException($"{action}", fault),
            OnGameOverDelegate = (_, da) => end = da,
        };
        var setting = new RandomSetup(Players: players).Make();
        // One fixed life for all the players replaces what the setup would give them.
        foreach (var player in setting.playerInfoList) player.forceMaxLife = 1500;
        LocalBattleScene.Start(battle, setting);

        object? last = null;
        for (var frames = 0; end == null; frames++)
        {
            // The left operand is read before the assignment on the right, so this compares the
            // old action with the new one and stores the new one. The count starts again at each
            // change: the limit of 1200 steps holds for one action and not for the whole battle.
            if (last != (last = battle.Shown)) frames = 0;
            Assert.True(frames < MostFramesOfAnAction, $"The battle stands still in turn {battle.dataModel.turnCount}: {last}");
            host.Step();
        }

        // Things that are still fading or flying when the game-over action arrives get time to go
        // before the stage is inspected.
        host.Wait(5);
        Assert.Empty(battle.Unreported);
        Assert.Empty(OnStage().Except(Unseen));
    }

    private static IEnumerable<string> OnStage() => new[] { DisplayerHandler.Instance.displayerParent, DisplayerHandler.Instance.UI_Parent! }
        .SelectMany(static place => place.Children, static (_, shown) => shown.Object.Name);

    private sealed class TestedBattle : WatchedBattleController
    {
        public DisplayActionBase? Shown { get; private set; }

        /// <summary>Actions, and parts of actions, that a handler is showing.</summary>
        public List<DisplayActionBase> Unreported { get; } = [];

        public override void InitHandler()
        {
            // The base fills the table, so it must run before the handlers in it are wrapped. All
            // the witnesses share one list.
            base.InitHandler();
            handlerTable = handlerTable.ToDictionary(static known => known.Key, IDAHandlerBase (known) => new Witness(known.Value, Unreported));
        }

        public override void RecordBattleDA(DisplayActionBase da) => Shown = da;
    }

    private sealed class Witness(IDAHandlerBase handler, List<DisplayActionBase> unreported) : IDAHandlerBase
    {
        /// <summary>
        /// The copy gets the same list, so an action shown by a cloned handler is counted with the
        /// others.
        /// </summary>
        public IDAHandlerBase Clone() => new Witness(handler.Clone(), unreported);

        public void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
        {
            // The action is listed before the handler runs, because a handler may report back
            // before ExecuteDA returns.
            unreported.Add(cmd);
            handler.ExecuteDA(cmd, controller, shown =>
            {
                // Remove returns false for an action that isn't on the list, so a second report of
                // the same one fails here, before the battle hears of it.
                Assert.True(unreported.Remove(shown), $"{shown} was reported twice");
                OnFinish(shown);
            });
        }

        public Task<Task> ExecuteSimulationDAAsync(CancellationToken ct, DisplayActionBase cmd, BattleController controller) =>
            handler.ExecuteSimulationDAAsync(ct, cmd, controller);
    }
}
