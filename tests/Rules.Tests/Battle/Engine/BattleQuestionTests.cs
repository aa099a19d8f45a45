/*
 * Runs whole battles on a BenchBattle and watches what the seats are asked. Run queues display
 * actions through the controller, the seats note in Heard what they are asked, and inputs go back
 * through EnqueuePlayerInputAction or ReceivePlayerInput. The tests cover open questions, deaths
 * during a turn, time running out and which inputs a seat may send. A battle holds a dataModel,
 * where the tests look up state and turn, and a runtimeModel, whose past actions show what was
 * displayed.
 */
namespace ZarnGame;

public class BattleQuestionTests
{
    private static SelectDirectionDA Fork() => new(0, 0, [EDirection.Left, EDirection.Right]);

    [Fact]
    public void AQuestionStaysOpenWhenOtherActionsAreShownAfterIt()
    {
        var battle = new BenchBattle();
        battle.Run(controller =>
        {
            controller.EnqueueDisplayAction(Fork());
            controller.EnqueueDisplayAction(new Change());
        });
        // The Change queued behind the fork does not close the question, and it is asked just
        // once.
        Assert.Equal(["turn 0: Left/Right"], battle.Seats[0].Heard);

        battle.EnqueuePlayerInputAction(new RuleStep { AllowedIn = EBattleModelState.PIACanBreakAnyState });
        // This input is allowed in any state but does not answer the fork, so the same question is
        // put to the seat again.
        Assert.Equal(["turn 0: Left/Right", "turn 0: Left/Right"], battle.Seats[0].Heard);
    }

    /// <summary>
    /// Setting the life to 0 is not enough by itself: MayKill makes the action ask for a death
    /// check.
    /// </summary>
    private static Change Kill(int player) => new(model => model.players[player].currentLife = 0) { MayKill = true };

    [Fact]
    public void APlayerWhoDiedInHisOwnTurnIsNotAskedToAct()
    {
        var battle = new BenchBattle(players: 3);
        battle.Run(controller => controller.EnqueueDisplayAction(Kill(0)));

        // Two of the three players are left, so the battle goes on with seat 1, and the dead
        // player hears nothing.
        Assert.Empty(battle.Seats[0].Heard);
        Assert.Equal(1, battle.dataModel.currentPlayerIndex);
        Assert.Equal(["act"], battle.Seats[1].Heard);
        Assert.Empty(battle.Broken);
    }

    [Fact]
    public void TheBattleEndsWhenThePlayerOfTheLastTurnDies()
    {
        var battle = new BenchBattle(players: 3);
        // Last round and last player: no turn follows this one, so the death ends the battle
        // although two players are still alive.
        battle.dataModel.turnCount = GameDefinitions.Instance.GAME_MAX_ROUND;
        battle.dataModel.currentPlayerIndex = 2;
        battle.Run(controller => controller.EnqueueDisplayAction(Kill(2)));
        Assert.Equal(EBattleModelState.Finish, battle.runtimeModel.modelState);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void WhoWasCarriedToAWonderMayStillThrow(bool hasWalked, int whoActsNext)
    {
        var battle = new BenchBattle();
        // The wonder is entered into both models. Within a model it must be found under index 1 in
        // both tables, as the slot refers to it by linkWonderId.
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel })
        {
            model.mapData.runtimeSundryObjects[1] = model.mapData.runtimeWonderObjects[1] = new WonderSundry { index = 1 };
            model.players[0].currentSlot!.slotEffect = new MapSlotEffect_Wonder { linkWonderId = 1 };
        }
        var walker = battle.dataModel.players[0];
        battle.Run(controller =>
        {
            // Both branches end in the same wonder question. They differ in whether the move of
            // this turn has been used: after walking, the turn passes to seat 1, while a player
            // who was only carried there is asked to act himself.
            if (hasWalked) controller.MainSequence_TriggerCurrentSlotEffect(walker);
            else controller.EnqueueDisplayAction(new New_PlayerStayAtSlotDA(0, walker.currentSlot!.GetCoordinate()));
        });
        Assert.Equal(EBattleModelState.AcceptBuildingWonder, battle.dataModel.modelState);

        // The player declines to build, which closes the question and leaves only the matter of
        // who acts next.
        battle.EnqueuePlayerInputAction(new ConstructWonderPIAction(0, 1, EWonderType.Empty, 0, isNotBuild: true, "", manaNotEnoughToBuild: false));
        Assert.Equal(["act"], battle.Seats[whoActsNext].Heard);
        Assert.Equal(whoActsNext, battle.dataModel.currentPlayerIndex);
        Assert.Empty(battle.Broken);
    }

    [Fact]
    public void APlayerWhoKeepsSendingNonsenseIsMovedOn()
    {
        var battle = new BenchBattle();
        var seat = battle.Seats[0];
        // The forced roll of seat 0 in the past inputs is the sign that the battle has moved him
        // on.
        bool HasThrown() => battle.pastPIAQueue.Any(input => input is RollDicePIAction { isServerForceAction: true, playerIndex: 0 });
        var refusals = 0;
        seat.OnWaitingAction = () =>
        {
            // Each refused input leads to another request, which calls this again. The limit of
            // 100 ends that loop if no roll is ever forced, so the test fails instead of hanging.
            if (!HasThrown() && ++refusals < 100) battle.EnqueuePlayerInputAction(new RuleStep { Check = GameOPResultCode.Battle_NoSlot });
        };
        battle.FetchNextAction();
        Assert.True(HasThrown());
        // One refusal must not cost the player his choice yet, but patience has to end within 20.
        Assert.InRange(refusals, 2, 20);
    }

    [Fact]
    public void WhenTheTimeIsUpTheAuthorityAnswers()
    {
        var battle = new BenchBattle();
        battle.battleSetting.turnTimeSetting = new BattleSetting_TurnTimeSetting
        {
            timeRuleClassName = nameof(BattleSetting_FixedValueTurnTime), basicTurnTime = 20,
        };
        battle.SetAcionTime(20, isTurnAction: true);
        battle.Run(controller => controller.EnqueueDisplayAction(Fork()));

        // At 19.5 of the 20 seconds the question is still open. The next step passes 20, and the
        // fork is answered with Left, the first direction offered, after which the seat is asked
        // to act.
        battle.Step(19.5);
        Assert.Equal(EBattleModelState.AcceptDirectionAction, battle.dataModel.modelState);
        battle.Step(1);
        Assert.Equal(EDirection.Left, battle.dataModel.players[0].currentDirection);
        Assert.Equal(["turn 0: Left/Right", "act"], battle.Seats[0].Heard);
    }

    /// <summary>
    /// The bool tells whether seat 0 may send the input. A plain RuleStep passes; inputs for player
    /// 1, the turn change, a RuleStep with Claims and the test input are refused, the last one in
    /// both modes.
    /// </summary>
    public static TheoryData<PlayerInputActionBase, EGameMode, bool> Sent => new()
    {
        { new RuleStep(), EGameMode.PvP, true },
        { new RuleStep { playerIndex = 1 }, EGameMode.PvP, false },
        { new ConcedePIAction(1, EConcedeAction.WantToConcede), EGameMode.PvP, false },
        { new SyncChangeTurnPIAction(), EGameMode.PvP, false },
        { new RuleStep { Claims = true }, EGameMode.BattleCampaign, false },
        { new TestPIAction(0, [], false), EGameMode.PvP, false },
        { new TestPIAction(0, [], false), EGameMode.BattleCampaign, false },
    };

    [Theory]
    [MemberData(nameof(Sent))]
    public void ThePlayerOfSeat0MaySendOnlyWhatIsHis(PlayerInputActionBase input, EGameMode mode, bool isAccepted)
    {
        var battle = new BenchBattle { battleSetting = { gameMode = mode } };
        input.isServerForceAction = true;
        Assert.Equal(isAccepted, battle.ReceivePlayerInput(0, input).IsGeneralSuccsess());
        Assert.Equal(isAccepted, battle.pastPIAQueue.Contains(input));
        // The flag was set to true above. Accepting an input clears it, so a seat cannot pass its
        // own input off as forced by the server; a refused input is left as it came.
        Assert.Equal(!isAccepted, input.isServerForceAction);
    }

    /// <summary>
    /// The three control actions belong directly before the deadly hit, not at the head of the
    /// queue, as the row with two earlier Changes shows. With three players they are left out.
    /// </summary>
    [Theory]
    [InlineData(2, 1, "PanelControlDA CameraControlDA TimeControlDA Change ReceiveDamageDA Change")]
    [InlineData(3, 1, "Change ReceiveDamageDA Change")]
    [InlineData(2, 2, "Change PanelControlDA CameraControlDA TimeControlDA Change ReceiveDamageDA Change")]
    public void InADuelADeathIsShownInSlowMotion(int players, int before, string expected)
    {
        var battle = new BenchBattle(players);
        // The hit goes straight into the runtime queue, so its outcome is set by hand and it is
        // marked as already prepared.
        var hit = new ReceiveDamageDA(1, new DamageData()) { isDeath = true, isAlreadyPrepareSubActions = true };
        List<DisplayActionBase> queue = [.. Enumerable.Range(0, before).Select(_ => new Change()), hit, new Change()];
        foreach (var action in queue) battle.EnqueueDisplayActionToRuntime(action);
        battle.FetchNextAction();
        Assert.Equal(expected, string.Join(' ', battle.runtimeModel.allPastDA.Select(action => action.GetType().Name)));
    }
}
