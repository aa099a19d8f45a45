/*
 * Follows a concession from the question in the options to the end of the battle, and checks what
 * must be closed, locked or reset on the way. Some tests click through the options with
 * AskToGiveUp; others call the panel or the battle directly to reach a refusal, a concession in
 * the own turn or one by the rival. The game speed is shared through Clock.TimeScale, so several
 * tests check that it returns to 1.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>A player gives up, and the battle may end while something else is open.</summary>
public class GivingUpTests
{
    [Fact]
    public void WhoeverGivesUpAndConfirmsItHasLost()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        AskToGiveUp(host);
        host.PressBack();
        host.Wait(1);
        Assert.NotEqual(EBattleModelState.Finish, battle.runtimeModel.modelState);

        // Escape has closed only the question. The options are still open beneath it, so the
        // button can be clicked again without opening them anew.
        host.Click("btn_Concede");
        host.Wait(0.5);
        host.Click("btnR");
        host.WaitUntil(() => battle.runtimeModel.modelState == EBattleModelState.Finish, "the end", MostFrames);
    }

    [Fact]
    public void WhoeverGivesUpWhileSomethingIsShownHasLostAfterIt()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        host.Find<BattleInputPanel1>().inputExecutor!.RollDice();
        host.WaitUntil(static () => !IsAsked(), "the throw");
        // Cancelling must not speed anything up. Only the confirmed concession below raises the
        // time scale, and the end of the battle brings it back to 1.
        host.Find<BattleInputPanel1>().OnClick_Concede(EConcedeAction.CancelConcede);
        Assert.Equal(1, Clock.TimeScale);
        AskToGiveUp(host);
        host.Click("btnR");
        host.WaitUntil(static () => Clock.TimeScale > 1, "the hurry");
        host.WaitUntil(() => battle.runtimeModel.modelState == EBattleModelState.Finish, "the end", MostFrames);
        Assert.Equal((0, 1), (battle.runtimeModel.players[0].currentLife, Clock.TimeScale));
    }

    [Fact]
    public void ARefusedConcessionEndsTheHurry()
    {
        using var host = new HeadlessHost();
        // The speed is set by hand, so the refusal is the only thing here that can bring it from 4
        // back to 1.
        StartBattle(host, Banana).SetSpeed(4);
        host.Find<BattleInputPanel1>().OnPlayerInputFailCallBack(GameOPResultCode.Battle_UnknownError, new ConcedePIAction(0, EConcedeAction.WantToConcede));
        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void ARefusedConcessionDuringTheOwnWalkBringsNoSecondThrow()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        host.Click("btnDiceMain");
        host.Wait(1);
        // The throw has already been made, so a refusal that arrives during the walk must not
        // unlock the dice button.
        panel.OnPlayerInputFailCallBack(GameOPResultCode.BattlePIA_CannotConcedeTooFast, new ConcedePIAction(0, EConcedeAction.CancelConcede));
        Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable);
    }

    [Fact]
    public void WhoeverGivesUpInTheirOwnTurnHasNoThrowLeft()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, board: PartyLawn);
        var panel = host.Find<BattleInputPanel1>();
        // Called directly, this skips the question. The dice lock at once, yet the player is still
        // alive when the turn passes to seat 1.
        panel.OnClick_Concede(EConcedeAction.WantToConcede);
        Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable);
        host.WaitUntil(() => battle.runtimeModel.currentPlayerIndex == 1, "the next player's turn", MostFrames);
        Assert.Equal(EPlayerStatus.Alive, battle.runtimeModel.players[0].status);
    }

    [Fact]
    public void ABattleThatEndsTakesTheQuestionAboutGivingUpAlong()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        AskToGiveUp(host);
        Assert.IsType<TwoButtonPopUpPanel>(OverlapUIManager.Instance.currentPopup);
        // The rival in seat 1 gives up while the own question is still open, so nobody answers it
        // and the end of the battle has to close it.
        battle.ExecutePlayerInputActionSurrender(new ConcedePIAction(1, EConcedeAction.WantToConcede));
        host.WaitUntil(() => battle.runtimeModel.modelState == EBattleModelState.Finish, "the end", MostFrames);
        host.Wait(1);
        Assert.False(OverlapUIManager.Instance.GetPopup<TwoButtonPopUpPanel>().IsOpen);
    }

    [Fact]
    public void AnOpenHistoryDoesntLieOverTheRewards()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var history = BattleHistoryPopup.Shown!;
        history.OnClick_OnOff();
        // Escape closes the history and must not open the options in the same press, which the
        // empty currentPopup shows.
        host.PressBack();
        Assert.False(history.nowShow);
        Assert.Null(OverlapUIManager.Instance.currentPopup);
        history.OnClick_OnOff();
        Assert.True(history.nowShow);
        battle.ExecutePlayerInputActionSurrender(new ConcedePIAction(1, EConcedeAction.WantToConcede));
        host.WaitUntil(() => host.IsShown("Buttons/OK"), "the result", MostFrames);
        // The two flags differ on purpose here: the history itself is still shown, but its opened
        // sheet must be closed once the result appears.
        Assert.Equal((true, false), (history.IsShow, history.nowShow));
    }

    /// <summary>Presses a button over a head.</summary>
    private static void AskToGiveUp(HeadlessHost host)
    {
        // Opens the options and clicks the concede button there, leaving the confirmation open.
        // The caller answers it with btnR, drops it with Escape or lets the battle end over it.
        host.Find<BattleInputPanel1>().OnClick_Setting();
        host.Wait(0.5);
        host.Click("btn_Concede");
        host.Wait(0.5);
    }
}
