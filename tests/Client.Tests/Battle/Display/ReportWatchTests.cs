/*
 * Replaces one action's handler by one that never reports, and checks when the watch steps in for
 * it. The watch then logs an error and reports in the handler's place, so that a waiting parent
 * can go on. Long sleeps and frozen time must not use up its patience.
 */
using System.Collections;

namespace ZarnGame;

public sealed class ReportWatchTests : ShownActions
{
    private int reports;

    /// <summary>
    /// The watch's errors are expected here; the tests collect them with TakeErrors.
    /// </summary>
    public ReportWatchTests() => Host.FailsOnErrors = false;

    [Fact]
    public void AStuckSubActionIsReportedAndItsParentGoesOn()
    {
        Board.handlerTable[typeof(TransformMapSlotTextureDA)] = new SilentHandler();
        // The first part reports at 20 s, so the silent one is given up at 50 s. At 49 s there is
        // no error yet; by 52 s the last second has also passed and the parent has reported.
        Board.Perform(new Poison_GroupDA([new WaitSecDA(20), new TransformMapSlotTextureDA(), new WaitSecDA(1)]), _ => reports++);

        // The first sub-action's report has started the 30 s anew.
        Host.Wait(49);
        Assert.Empty(Host.TakeErrors());

        Host.Wait(3);
        Assert.Contains($"{nameof(SilentHandler)} has not reported {nameof(TransformMapSlotTextureDA)}", Assert.Single(Host.TakeErrors()));
        Assert.Equal(1, reports);
    }

    [Fact]
    public void ASleepOfTheMachineDoesNotCount()
    {
        Board.handlerTable[typeof(TransformMapSlotTextureDA)] = new SilentHandler();
        Board.Perform(new TransformMapSlotTextureDA(), _ => reports++);
        var turnTime = Board.clock.Now;

        // A single step of eight hours, after which the battle's clock may have moved by no more
        // than a second.
        Host.World.Step(TimeSpan.FromHours(8).TotalSeconds);
        Assert.Equal(0, reports);
        Assert.Equal(turnTime, Board.clock.Now, 1.0);
    }

    [Fact]
    public void TimeThatALessonHasFrozenDoesNotCount()
    {
        Board.handlerTable[typeof(TransformMapSlotTextureDA)] = new SilentHandler();
        Board.Perform(new TransformMapSlotTextureDA(), _ => reports++);

        DisplayerHandler.Instance.FreezeMapObject();
        // 69 s pass in all, but only the 29 after the thaw count. Two more make 31, just over the
        // limit.
        Host.Wait(40);
        DisplayerHandler.Instance.DisFreezeMapObject();
        Host.Wait(29);
        Assert.Equal(0, reports);

        Host.Wait(2);
        Assert.Equal((1, 1), (reports, Host.TakeErrors().Count));
    }

    private sealed class SilentHandler : ClientDAHandlerBase<DisplayActionBase>
    {
        protected override IEnumerator ExecuteDAInternal(DisplayActionBase action, ClientBattleControllerBase controller)
        {
            // Ends at once without a report; the statement also makes the method an iterator.
            yield break;
        }
    }
}
