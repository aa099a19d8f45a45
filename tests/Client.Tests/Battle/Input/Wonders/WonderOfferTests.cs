/*
 * Checks the offer to build a wonder: the clock in its window, the messages when it runs out or
 * can't be paid, and its effect on the turn's time. Some tests call the input panel or a handler
 * directly; others hand a TestPIAction to the first player's input handler, so that the battle
 * itself shows the offer or the building. The player's clock and the battle's answer are separate
 * events, and the tests let one come without the other. Rules with a fixed turn time are used
 * where seconds are compared.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>The offer to build a wonder: its price, and the time it takes.</summary>
public class WonderOfferTests
{
    [Fact]
    public void TheWindowForWondersShowsItsTimeAndSaysWhenThatIsOver()
    {
        const int Seconds = 12;
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var seat = panel.inputExecutor!;
        panel.OnRefreshTurnTime(seat.ownPlayer.playerIndex, Seconds);
        // The clock is set before the offer arrives, so the window must take up a time that is
        // already running.
        panel.OnWaitingBuildWonder(seat, new SelectBuildWonderDA(0, 1, [EWonderType.MissileBase], originLevel: 0, canCancel: true));
        var window = host.Find<BattleWonderBuildPanel>();
        host.Wait(0.5);
        // Half a second after the start at 12 the window shows 11, so a second that has begun is
        // no longer counted.
        Assert.Equal($"{Seconds - 1}", window.turnTimeObject.turnTimeText.Content);

        // Not built and forced by the server: together these flags stand for an offer that ran
        // out, as opposed to one the player declined.
        panel.OnPlayerInputSuccessCallBack(new ConstructWonderPIAction { isNotBuild = true, isServerForceAction = true });
        host.Wait(0.5);
        Assert.False(window.IsOpen);
        host.FindText("Time is up. Nothing was built, and your mana is still yours.");
    }

    /// <summary>Over a network, the player's clock runs out before the battle's answer arrives.</summary>
    [Fact]
    public void WhoeverLetsAnOfferRunOutLearnsThatNothingWasBuilt()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, time: new(EGameMode.PvP.GetExcel()!));
        SelectBuildWonderDA offer = new(0, 1, [EWonderType.MissileBase], originLevel: 0, canCancel: true);
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, [offer], foolDirectDamageSecret: false));
        host.WaitUntil(() => host.IsShown("btnNo"), "the offer");
        var panel = host.Find<BattleInputPanel1>();
        // Only the client's clock is cut to one second. The offer must therefore close by itself,
        // without an answer from the battle.
        panel.OnRefreshTurnTime(0, turnTime: 1);
        host.WaitUntil(() => !host.IsShown("btnNo"), "the end of the offer", MostFrames);
        // Between the end of the clock and the battle's answer the panel takes no input, and the
        // message must come up nevertheless.
        Assert.IsType<KestrandeBlockInputState>(panel.currentState);
        host.Wait(0.5);
        host.FindText("Time is up. Nothing was built, and your mana is still yours.");
    }

    [Fact]
    public void WhoeverCantPayForAWonderLearnsItsPrice()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        // The message must name this very amount, so it is set in the runtime model before the
        // handler runs.
        battle.runtimeModel.players[0].currentMana = 3;
        var declined = new BuildWonderDA(0, 1, EWonderType.Empty, targetLevel: 0, isNotBuild: true, false, "", manaNotEnoughToBuild: true) { builderIndex = 0 };
        // A clone of the registered handler shows the refusal on its own. The callback is empty,
        // since nothing in the battle waits for the end of this action.
        battle.handlerTable[typeof(BuildWonderDA)].Clone().ExecuteDA(declined, battle, static _ => { });
        host.Wait(0.5);
        // The price comes from the game's own getter for level 1, so the test still holds when the
        // price is changed.
        host.FindText($"Building or raising a wonder costs {WonderActionGetter.Instance.GetCostOfLevelUpWonder(1)} mana. You have 3.");
    }

    [Fact]
    public void TheOwnClockGoesOnAfterACardHasBuiltAWonder()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, time: new() { timeRuleClassName = nameof(BattleSetting_FixedValueTurnTime), basicTurnTime = 60 });
        var site = battle.dataModel.mapData.runtimeWonderObjects.Values.First();
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(
            0,
            [new BuildWonderDA(0, site.index, EWonderType.MissileBase, 1, isNotBuild: false, isServerForceAction: false, "", manaNotEnoughToBuild: false)],
            foolDirectDamageSecret: false));
        host.WaitUntil(() => site.wonderType == EWonderType.MissileBase, "the wonder");
        // The wait lets the showing of the wonder pass, because the clock must be there afterwards
        // and not just while the wonder goes up.
        host.Wait(3);
        Assert.True(IsAsked());
        // ActiveInHierarchy also covers the parents, so a timer inside a hidden dice area would
        // fail here.
        Assert.True(host.Find<BattleInputPanel1>().bottomArea.diceArea.selfTimer.timerObject.ActiveInHierarchy);
    }

    [Fact]
    public void AnOfferBeforeTheThrowTakesNothingFromTheTurnsTime()
    {
        const int TurnTime = 60;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana, time: new() { timeRuleClassName = nameof(BattleSetting_FixedValueTurnTime), basicTurnTime = TurnTime });
        var site = battle.dataModel.mapData.runtimeWonderObjects.Values.First();
        MakeRich(battle);
        SelectBuildWonderDA offer = new(0, site.index, [EWonderType.MissileBase, EWonderType.TacticCenter], originLevel: 0, canCancel: true);
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, [offer], foolDirectDamageSecret: false));
        host.WaitUntil(() => host.IsShown("btnNo"), "the offer");
        host.Wait(5);
        host.Click("btnNo");
        host.WaitUntil(IsAsked, "the turn");
        // After 5 seconds spent on the offer, between 50 and 60 of the turn's 60 seconds must be
        // left.
        Assert.InRange(battle.GetActionTime(), TurnTime - 10, TurnTime);
        // Half of 60 is 30 seconds, which still lies within the turn, so the panel must not have
        // left its action state.
        host.Wait(TurnTime / 2);
        Assert.IsType<KestrandeActionState>(host.Find<BattleInputPanel1>().currentState);
    }
}
