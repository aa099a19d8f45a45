/*
 * Checks how display handlers run and report, on a bare battle with tiny actions of its own. The
 * constructor puts the battle into the scene and fills its handlerTable; Run takes a clone of the
 * handler for an action's type, starts it and steps the host until the callback comes. ShowHandler
 * writes begin and end to the shared list, from which the tests read the order, while the frame
 * count tells how long an action held up the battle.
 */
using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>How a battle waits for what is shown: one action after the other, and never for ever.</summary>
public sealed class DisplayHandlerTests : IDisposable
{
    /// <summary>
    /// BrokenHandler throws on purpose. The test collects that error with TakeErrors, so the host
    /// must not fail on it.
    /// </summary>
    private readonly HeadlessHost host = new() { FailsOnErrors = false };
    private readonly BareBattle battle = new();
    private readonly List<string> shown = [];

    public DisplayHandlerTests()
    {
        new SceneObject("Battle").AddComponent<BattleHost>().Carry(battle);
        // Unseen is left out of the table on purpose: groups must pass over an action without a
        // handler instead of waiting for it.
        battle.handlerTable = new()
        {
            [typeof(Group)] = new GroupHandler(),
            [typeof(Show)] = new ShowHandler { Log = shown },
            [typeof(Broken)] = new BrokenHandler(),
        };
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void PartsAreShownTogetherOrOneAfterTheOther()
    {
        // Parts of 3 and 1 frames start together, so the group takes as long as the longest, 3
        // frames and not 4.
        var together = Run(new Group(inOrder: false, new Show("slow", 3), new Unseen(), new Show("fast", 1)));
        Assert.Equal(["slow begins", "fast begins", "fast ends", "slow ends"], shown);
        Assert.Equal(3, together);

        shown.Clear();
        Run(new Group(inOrder: true, new Unseen(), new Show("first", 2), new Unseen(), new Show("second", 1)));
        Assert.Equal(["first begins", "first ends", "second begins", "second ends"], shown);

        // With no parts the group must report inside ExecuteDA, before any frame is stepped.
        Assert.Equal(0, Run(new Group(inOrder: true)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void AShowThatBreaksOffIsOverAndReported(int frames)
    {
        // The broken handler never reaches FinishHandler, so the report must come from the
        // handling of the exception. With 0 frames it throws at the very start, with 2 after two
        // steps.
        Assert.Equal(frames, Run(new Broken(frames)));
        Assert.Contains(host.TakeErrors(), error => error.Contains("torn curtain", StringComparison.Ordinal));
    }

    [Fact]
    public void WaitsOfABattleTakeRealTime()
    {
        // At half speed a scaled wait of 1 second would last 2 real seconds; the wait must end
        // after 1.
        Clock.TimeScale = 0.5f;
        var wait = battle.StartRoutine(Wait());
        host.WaitUntil(() => !wait.IsRunning, "the wait is over");
        Assert.Equal(1, Clock.RealTime, 0.05);

        static IEnumerator Wait()
        {
            yield return new BattleUseWaitForSec(1);
        }
    }

    /// <returns>After how many frames the action was reported.</returns>
    private int Run(DisplayActionBase action)
    {
        var reports = 0;
        battle.handlerTable[action.GetType()].Clone().ExecuteDA(action, battle, _ => reports++);
        var frames = 0;
        // The limit of 100 frames turns an action that never reports into a failed assertion
        // instead of an endless loop.
        for (; reports == 0 && frames < 100; frames++) host.Step();
        // Lets everything run out after the first report, so that a second one would be counted by
        // the assertion below.
        host.Settle();
        Assert.Equal(1, reports);
        return frames;
    }

    private sealed class BareBattle : ClientBattleControllerBase;

    private sealed class Unseen : DisplayActionBase;

    private sealed class Show(string name, int frames) : DisplayActionBase
    {
        public readonly string Name = name;
        public readonly int Frames = frames;
    }

    private sealed class ShowHandler : ClientDAHandlerBase<Show>
    {
        public List<string> Log = [];

        protected override IEnumerator ExecuteDAInternal(Show action, ClientBattleControllerBase controller)
        {
            Log.Add($"{action.Name} begins");
            for (var i = 0; i < action.Frames; i++) yield return null;
            Log.Add($"{action.Name} ends");
            FinishHandler(action);
            // Finishing twice is deliberate: Run demands exactly one report, so the second call
            // must have no effect.
            FinishHandler(action);
        }
    }

    private sealed class Group(bool inOrder, params List<DisplayActionBase> parts) : DisplayActionBase(parts)
    {
        public readonly bool InOrder = inOrder;
    }

    private sealed class GroupHandler : ClientDAHandlerBase<Group>
    {
        protected override IEnumerator ExecuteDAInternal(Group action, ClientBattleControllerBase controller)
        {
            // The routine ends at once in both cases, long before the parts do. The group counts
            // as finished only when the callback runs after the last part.
            if (action.InOrder) SequentiallyExecuteAllSubDA(() => FinishHandler(action));
            else ExecuteAllSubDA(() => FinishHandler(action));
            yield break;
        }
    }

    private sealed class Broken(int frames) : DisplayActionBase
    {
        public readonly int Frames = frames;
    }

    private sealed class BrokenHandler : ClientDAHandlerBase<Broken>
    {
        protected override IEnumerator ExecuteDAInternal(Broken action, ClientBattleControllerBase controller)
        {
            for (var i = 0; i < action.Frames; i++) yield return null;
            throw new InvalidOperationException("torn curtain");
        }
    }
}
