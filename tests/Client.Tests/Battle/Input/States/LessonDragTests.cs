/*
 * Checks what happens to a card that is dragged out of the hand, mostly in the tutorial's state
 * and once in the ordinary action state as well. Each test starts a battle with a chosen card,
 * sets the panel's state itself and drags from the middle of the first card. The outcome is read
 * from the battle's model, such as mana paid or a new object on a slot, or from the bottom area's
 * state, which tells what is still being asked. Where mana matters it is noted before the drag, so
 * that a played card can be told from one that went back.
 */
using System.Numerics;
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>In lessons, cards are dragged onto their targets.</summary>
public class LessonDragTests
{
    private const int DestinyDice = 62;

    [Fact]
    public void InALessonACardIsDraggedOntoTheBoard()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        var executor = panel.inputExecutor!;
        var card = panel.handPanelV3.currentHandCards.Values[0];
        var home = HeadlessHost.MiddleOf(card.Object);

        // The offset of 40 and 30 makes a way of 50, which is too short to count as playing the
        // card. After a second it must lie within 2 of its start; the tolerance allows for a small
        // remainder of the movement.
        host.Drag(home, home + new Vector2(40, 30));
        host.Wait(1);
        Assert.True(Vector2.Distance(home, HeadlessHost.MiddleOf(card.Object)) < 2, "A card that isn't taken far goes back");

        // The target is worked out by the game's own rules: slots within the card's reach from the
        // player's place and direction, then the first one on which checkUsing accepts the card.
        // First throws if there is none, so the drag never aims at a forbidden slot.
        var target = MapDistanceComputer.GetAllowPosition(battle.dataModel.mapData, executor.ownPlayer.Place,
            executor.ownPlayer.currentDirection, card.card!.GetDistance())
            .Select(slot => battle.GetDisplaySlot(slot.x, slot.y)!)
            .First(slot => card.card.checkUsing(battle, InputFor(card.card, executor.ownPlayer, slot)).IsGeneralSuccsess());
        host.Drag(home, PointOf(target));
        host.WaitUntil(() => battle.dataModel.mapData.getSlot(target.x, target.y)!.slotNPC is BananaNPC, "the banana");
    }

    [Fact]
    public void InALessonACardForOneselfIsLetGoAnywhere()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Pickpocket);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        var player = panel.inputExecutor!.ownPlayer;
        // Less mana than this is the sign that the card was played, because a card for oneself
        // puts nothing on the board to look for.
        var mana = player.currentMana;
        host.Drag(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object), host.At(200, 700));
        host.WaitUntil(() => player.currentMana < mana, "the card");
    }

    /// <summary>
    /// Both states must behave alike, although only the tutorial's plays a card by dragging it onto
    /// its target.
    /// </summary>
    [Theory]
    [InlineData(EBattlePanelState.Action)]
    [InlineData(EBattlePanelState.TutorialAction)]
    public void ACardThatIsDraggedWhenTheWindowLosesTheFocusGoesBack(EBattlePanelState state)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Pickpocket);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(state);
        var player = panel.inputExecutor!.ownPlayer;
        var mana = player.currentMana;
        var card = panel.handPanelV3.currentHandCards.Values[0];
        var home = HeadlessHost.MiddleOf(card.Object);
        host.Press(home);
        host.MoveTo(host.At(200, 600));
        // Two moves without a release leave the card in mid-drag when the focus goes. No release
        // follows when the focus returns, so the card has to find its way back without one.
        host.MoveTo(host.At(200, 700));
        host.SetFocus(false);
        host.SetFocus(true);
        host.Wait(1);
        // An idle panel and unchanged mana together mean that the card was neither opened nor
        // played. The distance below adds that it also lies in its old place.
        Assert.Equal((EBattleBState.PlayerIdle, mana), (panel.bottomArea.currentState, player.currentMana));
        Assert.True(Vector2.Distance(home, HeadlessHost.MiddleOf(card.Object)) < 2);
    }

    [Fact]
    public void WhatADraggedCardStillNeedsIsAskedFor()
    {
        using var host = new HeadlessHost();
        StartBattle(host, RemoteDice);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        var player = panel.inputExecutor!.ownPlayer;
        var mana = player.currentMana;
        host.Drag(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object), host.At(200, 700));
        Assert.Equal(EBattleBState.ChooseCharacterOverHead, panel.bottomArea.currentState);
        // The player's own slot answers the question whose turn it is to be chosen: after the drop
        // on no one in particular, a click on a character is still needed before the die is asked
        // for.
        host.Click(PointOf(ClientBattleControllerBase.Instance!.GetDisplaySlot(player.Place.x, player.Place.y)!));
        host.Wait(0.5);
        Assert.Equal(EBattleBState.CardSpec_RemoteDice, panel.bottomArea.currentState);
        // Mana is still whole while the face of the die is being asked for, so dropping the card
        // and choosing a character don't pay for it yet.
        Assert.Equal(mana, player.currentMana);
    }

    [Fact]
    public void ADraggedCardForOneselfAsksForItsFaceOfTheDie()
    {
        using var host = new HeadlessHost();
        StartBattle(host, DestinyDice);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.TutorialAction);
        host.Drag(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object), host.At(200, 700));
        // Unlike the remote dice above, this card needs no character, so the drop leads straight
        // to the question for the face.
        Assert.Equal(EBattleBState.CardSpec_RemoteDice, panel.bottomArea.currentState);
    }
}
