/*
 * Pins the order in which a battle works through player inputs and the display actions they
 * enqueue. A step given to BenchBattle.Run changes dataModel at once, while runtimeModel follows
 * as the actions are shown by the handler that handlerTable holds for their type. Stage keeps the
 * finish callback until the test calls End, so the battle can be examined between two shows. What
 * the first player is asked or told is read from Seats[0].Heard, and steps that throw from Broken.
 */
namespace ZarnGame;

public class BattleQueueTests
{
    [Fact]
    public void AnActionReachesTheRulesAtOnceAndTheScreenInItsTurn()
    {
        var battle = new BenchBattle();
        var stage = new Stage();
        battle.handlerTable[typeof(Change)] = stage;
        battle.Run(controller =>
        {
            controller.EnqueueDisplayAction(new Change(model => model.players[0].currentMana = 1));
            controller.EnqueueDisplayAction(new Change(model => model.players[0].currentMana = 2));
        });

        // The rules already count 2, while the screen's model has 1: a change reaches it when its
        // show starts, not when it ends.
        Assert.Equal((2, 1), Mana(battle));
        // NotExcute means put off here, not lost: the input waits behind the two shows and sets
        // the mana to 3 once both have ended.
        Assert.Equal(GameOPResultCode.NotExcute, battle.Run(controller =>
            controller.EnqueueDisplayAction(new Change(model => model.players[0].currentMana = 3))));

        stage.End();
        Assert.Equal((2, 2), Mana(battle));
        stage.End();
        Assert.Equal((3, 3), Mana(battle));
        // The third show is still running, so the player must not be asked yet.
        Assert.Empty(battle.Seats[0].Heard);
        stage.End();
        Assert.Equal(["act"], battle.Seats[0].Heard);
    }

    private static (int data, int runtime) Mana(BenchBattle battle) =>
        (battle.dataModel.players[0].currentMana, battle.runtimeModel.players[0].currentMana);

    [Fact]
    public void OnlyTheActionOnDisplayCanEndAndOnlyOnce()
    {
        var battle = new BenchBattle();
        var stage = new Stage();
        battle.handlerTable[typeof(Change)] = stage;
        battle.Run(controller => controller.EnqueueDisplayActionList([new Change(), new Change(), new Change()]));

        var first = stage.Shown[0];
        // An action that isn't on display must not move the queue on, even if it has the same type
        // as the one that is.
        battle.FinishDA(new Change());
        Assert.Single(stage.Shown);
        battle.FinishDA(first);
        // The second finish of the same action comes when the next one is already on display. If
        // it counted, the third would be shown too early and Shown would hold 3.
        battle.FinishDA(first);
        Assert.Equal(2, stage.Shown.Count);
    }

    [Fact]
    public void AnInterruptionDropsTheRestOfTheList()
    {
        var battle = new BenchBattle();
        var applied = new List<int>();
        Change Mark(int number, bool interrupts = false) => new(model =>
        {
            // The change runs against both models, so without this condition a number would be
            // noted twice.
            if (model.modelType == EBattleModelType.Data) applied.Add(number);
        }) { Interrupts = interrupts };
        bool? isInterrupted = null;
        battle.Run(controller =>
            isInterrupted = controller.EnqueueDisplayActionList([Mark(1), Mark(2, interrupts: true), Mark(3)]));

        Assert.True(isInterrupted);
        // The interrupting action itself still takes effect; what is dropped is the part of the
        // list behind it.
        Assert.Equal([1, 2], applied);
    }

    [Fact]
    public void TenThousandInputsInARowDontDeepenTheStack()
    {
        var runs = 0;
        void Next(BattleController controller)
        {
            controller.EnqueueDisplayAction(new Change());
            // The next input is enqueued while the current one is still executing. If it ran
            // inside that call, 10,000 of them would nest on the stack. Run 9,999 enqueues the
            // last one, and run 10,000 stops.
            if (++runs < 10_000) controller.EnqueuePlayerInputActionInside(new RuleStep(Next));
        }
        SmallStack.Run(() => new BenchBattle().Run(Next));
        Assert.Equal(10_000, runs);
    }

    [Fact]
    public void ABrokenStepIsReportedAndTheBattleGoesOn()
    {
        var battle = new BenchBattle();
        var brokenInput = new RuleStep(_ => throw new InvalidOperationException("for this test"));
        var brokenChange = new Change(_ => throw new DAExecuteExcetion(null, "for this test"));
        var errors = ErrorLog.During("for this test", () =>
        {
            battle.EnqueuePlayerInputAction(brokenInput);
            battle.Run(controller => controller.EnqueueDisplayAction(brokenChange));
        });

        Assert.Equal(3, errors.Count);
        Assert.StartsWith("[Battle ERROR] RuleStep", errors[0]);
        // The input breaks once. The change breaks twice, once for the rules' model and once for
        // the screen's, which makes three reports for two mistakes.
        Assert.Equal([brokenInput, brokenChange, brokenChange], battle.Broken.Select(step => step.Action));
        Assert.Equal(["act", "act"], battle.Seats[0].Heard);
    }

    [Fact]
    public void AShowThatBreaksOffDoesntHoldUpTheBattle()
    {
        var battle = new BenchBattle();
        // The handler throws before it calls OnFinish, so the battle has to move on without that
        // callback.
        battle.handlerTable[typeof(Change)] = new BrokenShow();
        ErrorLog.During("", () => battle.Run(controller => controller.EnqueueDisplayAction(new Change())));
        Assert.Single(battle.Broken);
        Assert.Equal(["act"], battle.Seats[0].Heard);
    }

    /// <summary>
    /// Pairs an input with the code its player hears. The first asks for a state the battle isn't
    /// in, the second fails its own check, and the third comes from player 1 in player 0's turn,
    /// which seat 0 hears nothing of but the new request to act.
    /// </summary>
    public static TheoryData<RuleStep, string> Refused => new()
    {
        { new RuleStep { AllowedIn = EBattleModelState.AcceptDiscard }, "BattlePIA_ErrorState" },
        { new RuleStep { Check = GameOPResultCode.Battle_NoSlot }, "Battle_NoSlot" },
        { new RuleStep { IsForCurrentPlayer = true, playerIndex = 1 }, "" },
    };

    [Theory]
    [MemberData(nameof(Refused))]
    public void ARefusedInputChangesNothingAndThePlayerIsAskedAgain(RuleStep input, string toldToPlayer)
    {
        var battle = new BenchBattle();
        battle.EnqueuePlayerInputAction(input);
        // A refused input must stay out of the record of past inputs.
        Assert.Empty(battle.pastPIAQueue);
        Assert.Equal(toldToPlayer == "" ? ["act"] : [toldToPlayer, "act"], battle.Seats[0].Heard);
    }

    [Fact]
    public void AClientLeavesTheServersInputsToTheServer()
    {
        var battle = new BenchBattle(isServer: false);
        // A client that reaches a server input in its own rules neither runs it nor asks the
        // player: it waits for the server to send it.
        battle.Run(controller => controller.EnqueuePlayerInputActionInside(new ServerStep()));
        Assert.Empty(battle.Seats[0].Heard);
        Assert.DoesNotContain(battle.pastPIAQueue, input => input is ServerStep);

        // Handed in from outside, the same kind of input is accepted, and the battle gets as far
        // as asking the player.
        battle.EnqueuePlayerInputAction(new ServerStep());
        Assert.Equal(["act"], battle.Seats[0].Heard);
    }

    private sealed class ServerStep : RuleStep
    {
        public override bool IsServerSendOnly => true;
    }

    /// <summary>Shows every action until the test ends it.</summary>
    private sealed class Stage : DAHandlerBase<Change, BattleController>
    {
        public readonly List<DisplayActionBase> Shown = [];
        private readonly List<Action> m_ends = [];

        public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
        {
            Shown.Add(cmd);
            // Keeping the callback instead of calling it is what holds the queue on this action.
            m_ends.Add(() => OnFinish(cmd));
        }

        /// <summary>
        /// Ends the latest show. Ending it can start the next one, which adds its own callback, so
        /// repeated calls walk through the queue.
        /// </summary>
        public void End() => m_ends[^1]();
    }

    private sealed class BrokenShow : DAHandlerBase<Change, BattleController>
    {
        public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish) =>
            throw new InvalidOperationException("No such view");
    }
}
