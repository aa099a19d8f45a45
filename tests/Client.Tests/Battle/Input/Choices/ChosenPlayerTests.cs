/*
 * Follows cards that need a player as their target, from the pick in the hand through the choice
 * of a player to, for RemoteDice, the choice of a number. Much of it is about timing: clicks in
 * quick succession must not answer a question that has only just come up, while a click after a
 * pause must. The tests therefore mix KeepClicking with waits and compare bottomArea.currentState
 * with what is open on screen. To make a click on a slot ambiguous, they put two players on one
 * slot in both models.
 */
using System.Numerics;
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>Cards that ask which player is meant.</summary>
public class ChosenPlayerTests
{
    [Fact]
    public void ACardForOneselfOnlyWantsAYes()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Pickpocket);
        var panel = host.Find<BattleInputPanel1>();
        // Taken before the card is played, since the fall in mana is the only sign of success that
        // the test waits for.
        var mana = panel.inputExecutor!.ownPlayer.currentMana;
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        ChooseSomebody(host);
        host.WaitUntil(() => panel.inputExecutor.ownPlayer.currentMana < mana, "the card");
    }

    [Fact]
    public void ADoubleClickOnTwoPlayersOnlyAsksWhichOne()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        // With both players on one slot, a click there can't tell who is meant, so the list of
        // players has to open.
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.players[0].currentSlot;
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        // In front of their feet.
        var slot = PointOf(battle.GetDisplaySlot(battle.runtimeModel.players[0].Place.x, battle.runtimeModel.players[0].Place.y)!) - new Vector2(0, 20);
        host.Click(slot);
        var question = host.Find<PlayerSelectPanelGai>();
        host.Click(slot);
        // This click on the button follows the opening too closely and must change nothing: the
        // list stays open and the state stays the same. After a second's pause, the same button is
        // accepted.
        host.Click(question.useBtn.Object);
        host.Wait(1);
        Assert.Equal((true, EBattleBState.ChooseCharacterOverHead), (question.IsOpen, panel.bottomArea.currentState));
        host.Click(question.useBtn.Object);
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverGoesOnClickingBesideTheListOfPlayersHitsNobodyUntilTheyPause(bool isOnHead)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice, board: PartyLawn);
        // Players 1 and 2 share a slot, so the board must seat at least three. Player 0 stands
        // elsewhere and is the figure clicked beside the list.
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[2].currentSlot = model.players[1].currentSlot;
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        var own = battle.GetCharacter(0)!;
        // Either the button over the first head, or the point halfway between the own figure's
        // position and its head, projected to the screen. Both would choose a player if the list
        // weren't open.
        var beside = isOnHead
            ? HeadlessHost.MiddleOf(Heads(host).First())
            : ScreenPoints.FromWorld(Vector3.Lerp(own.Transform.Position, own.headPos.Position, 0.5f), Camera.Main);
        host.Click(PointOf(battle.GetDisplaySlot(battle.runtimeModel.players[1].Place.x, battle.runtimeModel.players[1].Place.y)!) - new Vector2(0, 20));
        host.Wait(0.5);
        var question = host.Find<PlayerSelectPanelGai>();
        // The run of clicks may close the list, but none of them may pass through to the figure
        // behind it. Only the single click after the pause chooses.
        host.KeepClicking(beside, 4);
        Assert.Equal((false, EBattleBState.ChooseCharacterOverHead), (question.IsOpen, panel.bottomArea.currentState));

        host.Wait(0.5);
        host.Click(beside);
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
    }

    [Fact]
    public void WhileAThrowIsChosenOnlyAClickBesideTheSlotsGoesBack()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        // Who goes on clicking on a head hasn't seen the question yet.
        host.Wait(0.5);
        host.KeepClicking(HeadlessHost.MiddleOf(Heads(host).First()), 4);
        Assert.Equal(EBattleBState.CardSpec_RemoteDice, panel.bottomArea.currentState);

        var own = battle.runtimeModel.players[0];
        // The last of three slots ahead, index 2, is where a throw of 3 would lead. A click on it
        // neither chooses that throw nor goes back, and only brings the hint.
        var reached = MapDistanceComputer.GetAllowPosition(
            battle.runtimeModel.mapData, own.Place, own.currentDirection, new(EDistanceRule.Front_NoSelf, 3))[2];
        host.Click(PointOf(battle.GetDisplaySlot(reached.x, reached.y)!));
        host.Wait(1);
        Assert.Equal((EBattleBState.CardSpec_RemoteDice, true), (panel.bottomArea.currentState, host.Find<StepControlPanelGai>().IsOpen));
        host.FindText("Finish your choice first.");

        // This point lies off the slots. The click goes back one step, to the choice of a player,
        // and doesn't drop the card altogether.
        host.Click(host.At(1650, 500));
        host.Wait(1);
        Assert.Equal((EBattleBState.ChooseCharacterOverHead, false), (panel.bottomArea.currentState, host.Find<StepControlPanelGai>().IsOpen));
    }

    /// <summary>The ground leads back step by step, and the dice close the card at once.</summary>
    [Theory]
    [InlineData("ground", 4)]
    [InlineData("dice", 1)]
    public void QuickClicksLeadOutOfACardWhoseSecondStepHasJustCome(string place, int clicks)
    {
        using var host = new HeadlessHost();
        StartBattle(host, RemoteDice);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        ChooseSomebody(host);
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
        // Kept short, so that the clicks meet a step that has only just appeared.
        host.Wait(0.1);
        host.KeepClicking(place == "dice" ? HeadlessHost.MiddleOf(host.Find("btnDiceMain")) : host.At(1650, 500), clicks);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Fact]
    public void AClickOnOneOfTwoFiguresMeansThatPlayer()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RemoteDice);
        var slot = battle.GetDisplaySlot(battle.runtimeModel.players[0].Place.x, battle.runtimeModel.players[0].Place.y)!;
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.players[0].currentSlot;
        // The figure is moved as well as the player in the models, because the click below aims at
        // where its head is drawn.
        battle.GetCharacter(1)!.SetToZarnGamePosition(slot.x, slot.y);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(1);
        host.Click(ScreenPoints.FromWorld(battle.GetCharacter(1)!.headPos.Position, Camera.Main) - new Vector2(0, 30));
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
        // The number is asked for straight away and the target is player 1, so the click on the
        // figure settled what the shared slot leaves open.
        Assert.Equal(1, panel.bottomArea.usingCardInput!.targetPlayerIndex);
    }

    [Fact]
    public void ALessonTakesAThrowThatWasGivenUpForNoChoice()
    {
        using var host = new HeadlessHost();
        StartBattle(host, RemoteDice).SetSimplifiedMode(EBattelControlSimplifiedMode.Normal);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        ChooseSomebody(host);
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.CardSpec_RemoteDice, "the choice of a number");
        host.Wait(0.5);
        var lesson = ClientDataController.Instance.clientLocalData;
        // The lesson is switched on only now, with the choice of a number already open, so the
        // steps before it run as in an ordinary battle.
        lesson.tempFlagTable[GameDefinitions.Instance.TUTORIAL_NOW_FLAG_NAME] = "True";
        host.Click(host.Find<StepControlPanelGai>().steps[2]);
        // The third button, index 2, is noted as a throw of 3. Going back afterwards must reset
        // the note to -1, or the lesson would still count the throw as chosen.
        Assert.Equal(3, lesson.Tutorial_Spec_State);

        host.Wait(0.5);
        host.Click(host.At(1650, 500));
        host.Wait(0.5);
        Assert.Equal(-1, lesson.Tutorial_Spec_State);
    }

    /// <summary>The green tick comes up where the six lay.</summary>
    [Fact]
    public void OnlyAClickAfterAPausePlaysALoadedDieWithItsNumber()
    {
        const int LoadedDie = 203;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, LoadedDie);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        host.Click(host.Find<BattleInputPanel1>().handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        host.Click(host.Find<UIBattleCardTargetCommand>()._buttons[0].Object);
        host.Wait(0.5);
        // The last active die button is taken as the six. Its position is stored before any click,
        // because the later clicks must hit the same spot after the dice have made way for the
        // tick.
        var six = HeadlessHost.MiddleOf(host.World.AllObjects().Last(static thing =>
            thing.ActiveInHierarchy && thing.GetComponent<UIDiceButton>() is not null));
        // The first click picks the number and the others land on the tick that replaces it. They
        // come too quickly to count as a yes, so the question must still be there.
        host.KeepClicking(six, 3);
        Assert.True(IsAsked());

        host.Wait(0.5);
        host.Click(six);
        host.WaitUntil(static () => !IsAsked(), "the card is shown");
    }

    /// <summary>The buttons over the heads, in the order of the players.</summary>
    private static IEnumerable<SceneObject> Heads(HeadlessHost host) => host.World.AllObjects().Where(static thing =>
        thing.ActiveInHierarchy && thing.GetComponent<BattlePlayerSelectOptionGaiForOverHead>() is not null);
}
