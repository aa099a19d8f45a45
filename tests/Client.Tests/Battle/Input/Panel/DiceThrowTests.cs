/*
 * Plays battles in a HeadlessHost and checks when a click on the dice becomes a throw. Each test
 * starts one with StartBattle, clicks as a player would, and then waits for a change in the model
 * or the panel. The tests take IsAsked() turning false as the sign that a throw was accepted. The
 * texts passed to the waits and asserts name the step that was missing when a test fails.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>When the dice can be thrown, and what a throw leads to.</summary>
public class DiceThrowTests
{
    /// <summary>At forks, and when something can be built.</summary>
    private static readonly string[] Buttons = ["btnUp", "btnDown", "btnLeft", "btnRight", "btnNo"];

    [Fact]
    public void AThrowOfTheDiceEndsTheOwnAction()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        host.Click("btnDiceMain");
        host.WaitUntil(() => !IsAsked(), "the throw");
    }

    /// <summary>In the fourth round the hero's skill gets ready first.</summary>
    [Fact]
    public void DiceThatLightUpCanBeThrownAtOnce()
    {
        using var host = new HeadlessHost(960, 540);
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        for (var round = 1; round <= 4; round++)
        {
            host.WaitUntil(() => panel.bottomArea.diceArea.btnDiceMain.interactable, $"the dice light up in round {round}", MostFrames);
            // The counter has to read 1 at the first own turn and grow by one until the next, so a
            // skipped turn fails here.
            Assert.Equal(round, battle.runtimeModel.turnCount);
            host.Click("btnDiceMain");
            host.Wait(0.2);
            Assert.False(panel.bottomArea.diceArea.btnDiceMain.interactable, $"The throw of round {round} wasn't taken");
            // A walk ends with the next player's turn or stops at a question. Waiting for the turn
            // alone would hang at a fork, which nobody has answered yet.
            host.WaitUntil(() => battle.runtimeModel.currentPlayerIndex != 0 || Buttons.Any(host.IsShown), "the walk's end", MostFrames);
            while (Buttons.FirstOrDefault(host.IsShown) is { } button)
            {
                host.Click(button);
                host.Wait(1);
            }
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoeverOnlyThrowsGetsToTheEnd(int seed)
    {
        using var host = new HeadlessHost(960, 540);
        var battle = StartBattle(host, Banana, seed);
        var frames = 0;
        while (battle.runtimeModel.modelState != EBattleModelState.Finish)
        {
            // Questions get their click in passes 0, 30, 60 and the dice in passes 15, 45, 75, so
            // the two never share a pass; the others only step.
            if (frames % 30 == 0 && Buttons.FirstOrDefault(host.IsShown) is { } button) host.Click(button);
            else if (frames % 30 == 15 && IsAsked()) host.Click("btnDiceMain");
            else host.Step();
            Assert.True(++frames < 60 * 60 * 10, $"The battle stands still in turn {battle.runtimeModel.turnCount}");
        }
        host.WaitUntil(() => !host.IsShown("btnConfirm"), "an end without questions");
    }

    [Theory]
    [InlineData(Banana, 0.1)]
    [InlineData(RemoteDice, 0.4)]
    [InlineData(Pickpocket, 0.4)]
    public void ADoubleClickOnTheDiceClosesACardAndTheNextClickThrows(int card, double seconds)
    {
        using var host = new HeadlessHost();
        StartBattle(host, card);
        var panel = host.Find<BattleInputPanel1>();
        var dice = HeadlessHost.MiddleOf(panel.bottomArea.diceArea.btnDiceMain.Object);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        Assert.NotEqual(EBattleBState.PlayerIdle, panel.bottomArea.currentState);

        host.KeepClicking(dice, 2, seconds);
        host.Wait(0.5);
        // The pair says that the card is closed and that the dice haven't been thrown: the two
        // clicks may only do the first.
        Assert.Equal((EBattleBState.PlayerIdle, true), (panel.bottomArea.currentState, IsAsked()));
        Assert.Null(OverlapUIManager.Instance.currentPopup);
        host.Click(dice);
        host.WaitUntil(() => !IsAsked(), "the throw");
    }

    [Fact]
    public void ARefusedThrowCanBeRepeated()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var seat = panel.inputExecutor!;
        var local = seat.handler;
        // The base handler sends nothing, like a server that has not answered yet.
        seat.handler = new PlayerInputHandlerBase(seat);
        host.Click("btnDiceMain");
        host.WaitUntil(() => panel.currentState is KestrandeBlockInputState, "the blocked input");

        // The working handler has to be back before the refusal arrives, because the repeated
        // throw goes out through seat.handler.
        seat.handler = local;
        seat.CallBackWhenUsePlayerInputFail(GameOPResultCode.BattlePIA_ErrorState, new RollDicePIAction(seat.ownPlayer.playerIndex));
        host.Wait(0.5);
        host.Click("btnDiceMain");
        host.WaitUntil(() => !IsAsked(), "the throw");
    }
}
