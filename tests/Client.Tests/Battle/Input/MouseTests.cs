/*
 * Drives a headless battle with presses, moves, right clicks and Escape, and checks which card is
 * chosen, what is explained and which popup is open. Each test creates its own host, starts a
 * battle through the shared fixture and then looks up the input panel. The waits are part of the
 * tests: they decide whether a press counts as long, whether clicks belong together and whether an
 * animation is over. Where a test changes the rules' state by hand, it changes the data model and
 * the runtime model alike.
 */
using System.Numerics;
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>What a mouse does differently from a finger.</summary>
public class MouseTests
{
    /// <summary>
    /// The limit between choosing and explaining lies somewhere between the two times. After 0.35
    /// seconds nothing is explained and the release chooses the card; after 0.8 the description is
    /// open and the release leaves the player idle.
    /// </summary>
    [Theory]
    [InlineData(0.35, EBattleBState.CardDistance)]
    [InlineData(0.8, EBattleBState.PlayerIdle)]
    public void ASlowClickChoosesACardAndALongOneOnlyExplainsIt(double seconds, EBattleBState expected)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        host.Press(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object));
        host.Wait(seconds);
        // Checked while the button is still down, because the description belongs to the held
        // press.
        Assert.Equal(expected == EBattleBState.PlayerIdle, host.IsShown("_descTest"));
        host.Release();
        Assert.Equal(expected, panel.bottomArea.currentState);
    }

    [Fact]
    public void ADraggedCardIsChosenAsIfClicked()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Press(card);
        // Long enough for the description to open, as the 0.8 seconds of the slow click show. The
        // drag therefore has to close it and still turn the release into a choice.
        host.Wait(0.8);
        host.MoveTo(card - new Vector2(0, 400));
        host.Wait(0.3);
        Assert.False(host.IsShown("_descTest"));
        host.Release();
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
    }

    /// <summary>The second click lands beside what the first has opened.</summary>
    [Theory]
    [InlineData("History", "Sheet")]
    [InlineData("OpenEmojis", "Mute")]
    public void ADoubleClickLeavesOpenWhatItOpensBesideTheBoard(string button, string opened)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var place = HeadlessHost.MiddleOf(host.Find(button));
        // No pause lies between these two clicks, so the second must not close what the first
        // opened. After the half second below, one click on the same place does close it.
        host.KeepClicking(place, 2);
        Assert.True(host.IsShown(opened));
        host.Wait(0.5);
        host.Click(place);
        host.Wait(0.5);
        Assert.False(host.IsShown(opened));
    }

    [Fact]
    public void ARightClickExplainsACardUntilThePointerLeaves()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.RightClick(card);
        // No button is down during this second: unlike a held press, a right click keeps its
        // description open without one.
        host.Wait(1);
        Assert.True(host.IsShown("_descTest"));
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
        // No wait follows, so the description has to be gone as soon as the move has been handled.
        host.MoveTo(card + new Vector2(0, 300));
        Assert.False(host.IsShown("_descTest"));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void WhatIsReadStaysOpenWhenTheTurnChangesButNotAfterTheBattle(bool isHeld, bool isHero)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var rival = battle.GetCharacter(1)!;
        // A hero is hit halfway between its position and its head, a card in its middle. The same
        // point serves both for opening the explanation and, moved by 300, for leaving it.
        var place = isHero
            ? ScreenPoints.FromWorld(Vector3.Lerp(rival.Transform.Position, rival.headPos.Position, 0.5f), Camera.Main)
            : HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object);
        Ask();
        foreach (var state in (EBattlePanelState[])[EBattlePanelState.Block, EBattlePanelState.OtherPlayer, EBattlePanelState.Action])
        {
            panel.SetStateWithType(state);
            host.Wait(0.5);
            Assert.True(IsExplained(), $"{state}");
        }
        // Each way of asking has its own end: letting go for the held press, moving away for the
        // right click.
        if (isHeld) host.Release();
        else host.MoveTo(place + new Vector2(0, 300));
        Assert.False(IsExplained());

        // The held press is not released again before the battle ends, nor does the pointer move.
        // Only the GameOver refresh can therefore be what closes the explanation.
        Ask();
        Assert.True(IsExplained());
        panel.RefreshUI(EUIType.GameOver);
        host.Wait(1);
        Assert.False(IsExplained());

        // A hero is explained in the info panel, a card in its description, so the check has to
        // follow the kind of target.
        bool IsExplained() => isHero ? panel.playerInfoRootPanel.charInfoPanel.IsShow : host.IsShown("_descTest");

        // With isHeld the button stays down on return. It must be released before the next call,
        // as the test does between its two questions.
        void Ask()
        {
            if (isHeld) host.Press(place);
            else host.RightClick(place);
            host.Wait(1);
        }
    }

    /// <summary>
    /// Without a resize, the pointer leaves the hero while the right button is down, and nothing
    /// may be explained after the release. With one, the pointer stays, the explanation opens, and
    /// the new screen size has to close it although the mouse itself has not moved.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatTheRightButtonExplainsGoesWithTheHeroUnderThePointer(bool resizes)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var explanation = host.Find<BattleInputPanel1>().playerInfoRootPanel.charInfoPanel;
        var rival = battle.GetCharacter(1)!;
        host.MoveTo(ScreenPoints.FromWorld(Vector3.Lerp(rival.Transform.Position, rival.headPos.Position, 0.5f), Camera.Main));
        host.World.Input.PressSecondary();
        host.Wait(0.5);
        if (!resizes) host.MoveTo(host.At(1650, 500));
        host.World.Input.ReleaseSecondary();
        host.Step();
        // The parameter doubles as the expected result: only in the resizing case is the pointer
        // still over the hero at the release.
        Assert.Equal(resizes, explanation.IsShow);
        if (resizes) host.World.Screen.Set(1440, 1080);
        host.Step();
        Assert.False(explanation.IsShow);
    }

    [Fact]
    public void ARightClickExplainsAHeroAlsoWhileACardIsAimedAtPlayers()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Pickpocket);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        Assert.Equal(EBattleBState.ChooseCharacterOverHead, panel.bottomArea.currentState);

        var rival = battle.GetCharacter(1)!;
        host.RightClick(ScreenPoints.FromWorld(Vector3.Lerp(rival.Transform.Position, rival.headPos.Position, 0.5f), Camera.Main));
        Assert.True(panel.playerInfoRootPanel.charInfoPanel.IsShow);
        // This Escape is used up by the explanation. The card stays chosen, and the second Escape
        // below is the one that takes it back.
        host.PressBack();
        Assert.False(panel.playerInfoRootPanel.charInfoPanel.IsShow);

        // Nothing is explained beside the board, and nothing is left for Escape to close but the card.
        host.RightClick(new(500, 900));
        host.PressBack();
        host.Wait(0.5);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    /// <summary>
    /// The three presses go through one order: chosen card, open options, closed options. The check
    /// between the first two makes sure that one Escape doesn't take back the card and open the
    /// options at once.
    /// </summary>
    [Fact]
    public void EscapeTakesBackAChosenCardThenOpensTheOptionsAndClosesThem()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        Press();
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
        Assert.False(AreOptionsOpen());
        Press();
        Assert.True(AreOptionsOpen());
        Press();
        Assert.False(AreOptionsOpen());

        bool AreOptionsOpen() => OverlapUIManager.Instance.currentPopup is BattleOptionPanel;

        // The half second keeps the presses apart and lets a popup finish opening or closing
        // before the state is read.
        void Press()
        {
            host.PressBack();
            host.Wait(0.5);
        }
    }

    [Fact]
    public void WhoeverGoesOnClickingBesideTheOptionsThrowsNoDiceUntilTheyPause()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        host.PressBack();
        host.Wait(0.5);
        var dice = HeadlessHost.MiddleOf(host.Find("btnDiceMain"));
        // The first click closes the options and the other three fall on the bare dice button. The
        // pair below reads: options closed, throw still awaited. After a pause, the same click
        // throws.
        host.KeepClicking(dice, 4);
        Assert.Equal((false, true), (host.Find<BattleOptionPanel>().IsOpen, IsAsked()));
        host.Wait(0.5);
        host.Click(dice);
        host.WaitUntil(static () => !IsAsked(), "the throw");
    }

    [Theory]
    [InlineData("OpenEmojis", "Mute")]
    [InlineData("History", "Sheet")]
    public void ADoubleClickBesideEmojisOrHistoryOnlyClosesThemAndAThirdClickThrows(string button, string opened)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        host.Click(button);
        host.Wait(0.5);
        Assert.True(host.IsShown(opened));
        var dice = HeadlessHost.MiddleOf(host.Find("btnDiceMain"));
        // The second click lands 20 beside the first and still counts as its double, so it throws
        // nothing. The third throws without a wait in the test, whereas clicks beside the options
        // need a pause first.
        host.KeepClicking(dice, 1);
        host.KeepClicking(dice + new Vector2(20, 0), 1);
        Assert.Equal((false, true), (host.IsShown(opened), IsAsked()));
        host.Click(dice);
        host.WaitUntil(static () => !IsAsked(), "the throw");
    }

    /// <summary>A resume replaces the battle, the room may be gone after it, and a login elsewhere leads to the login.</summary>
    [Theory]
    [InlineData(nameof(BattleBridgeController.LeaveLobby))]
    [InlineData(nameof(BattleBridgeController.BreakOff))]
    [InlineData(nameof(ConnectionController.BackToLogin_Base))]
    public void TheQuestionWhetherToPlayACardGoesWithItsBattle(string end)
    {
        const int Detonator = 74;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Detonator);
        BattleFlow.Instance.BeginBattle();
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(0.5);
        // The own slot is chosen by calling the handler directly, so the test doesn't depend on
        // where the slot appears on the screen. The card then asks for confirmation with btnUse.
        panel.bottomArea.onSlotSelect(battle.GetDisplaySlot(battle.GetSelfPlayerBase()!.currentSlot!.x, battle.GetSelfPlayerBase()!.currentSlot!.y)!);
        host.Wait(0.5);
        Assert.True(host.IsShown("btnUse"));

        // Attribute arguments must be constants, so the theory passes method names and the call is
        // picked here. Any name other than the first two ends in the login branch; a new case
        // needs its own branch.
        if (end == nameof(BattleBridgeController.LeaveLobby)) BattleBridgeController.Instance.LeaveLobby();
        else if (end == nameof(BattleBridgeController.BreakOff)) BattleBridgeController.Instance.BreakOff();
        else ConnectionController.Instance.BackToLogin_Base();
        host.Wait(0.5);
        Assert.False(host.IsShown("btnUse"));
    }

    [Fact]
    public void TheHoveredCardStaysInFrontWhenTheHandIsRefreshed()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var cards = host.Find<BattleInputPanel1>().handPanelV3.currentHandCards.Values;
        host.MoveTo(HeadlessHost.MiddleOf(cards[1].Object));
        battle.RefreshInputs(EUIType.Hand);
        host.Wait(0.5);
        // A higher sibling index means further in front. Card 1 normally lies behind card 2, so
        // the refresh must not put the hand back into plain order while the pointer is on card 1.
        Assert.True(cards[1].Transform.SiblingIndex > cards[2].Transform.SiblingIndex);

        host.MoveTo(new(960, 900));
        // Once the pointer has left, the sibling order has to match the hand order again.
        Assert.Equal(cards, cards.OrderBy(static card => card.Transform.SiblingIndex));
    }

    [Fact]
    public void TheHandStandsStillWhenTheSkillJoinsIt()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var before = PlacesOf(panel);
        // Both models are changed so that the refresh finds the skill ready whichever of them it
        // reads.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel]) model.players[0].activeSkillCard.IsSkillUsable = true;
        panel.RefreshUI(EUIType.Hand);
        host.Wait(1);
        Assert.True(panel.handPanelV3.activeSkillCard.container is { Active: true });
        Assert.Equal(before, PlacesOf(panel));

        static List<Vector2> PlacesOf(BattleInputPanel1 panel) =>
            [.. panel.handPanelV3.currentHandCards.Values.Select(static card => HeadlessHost.MiddleOf(card.Object))];
    }

    /// <summary>A found card moves the hand aside. Nobody sees that in the moment in which they click.</summary>
    [Theory]
    [InlineData(0.05, 2)]
    [InlineData(0.6, 1)]
    public void AClickWhileTheHandMovesMeetsTheCardThatWasThere(double seconds, int expected)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        // The hand must be at rest first, or the point taken from card 2 would already be out of
        // date.
        host.Wait(1);
        var cards = panel.handPanelV3.currentHandCards.Values.ToList();
        // Near its left edge, where its neighbour comes to lie.
        var point = HeadlessHost.MiddleOf(cards[2].Object) - new Vector2(60, 0);
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(Missile, 1));
        panel.RefreshUI(EUIType.Hand);
        host.Wait(seconds);
        host.Click(point);
        // After 0.05 seconds the click still meets card 2, which lay there before the hand moved.
        // After 0.6 the new places count, and the same point belongs to card 1.
        Assert.Equal(cards[expected], panel.currentUsingCard);
    }

    [Fact]
    public void CardsShowWhatPlayingThemReallyCosts()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var hand = host.Find<BattleInputPanel1>().handPanelV3;
        var cheaper = hand.currentHandCards.Values[0];
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(Banana, 1));
            // The offset is set on the hand card with the same control index in both models. A
            // card whose table cost is 5 would then have to show 3, while the card on top of the
            // slot deck shows 0.
            model.players[0].cardControl.hands[cheaper.card!.controlIndex].ManaOffset = -2;
        }

        battle.RefreshInputs(EUIType.Hand);
        host.Wait(0.5);
        Assert.Equal("0", hand.slotDeckHandCard.slotDeckTopCard._generalCard._manaText!.Content);
        Assert.Equal($"{cheaper.card!.cardLevelExcel!.manaCost - 2}", cheaper._generalCard._manaText!.Content);
    }

    [Fact]
    public void ASkillSaysThatItIsNotReadyAndJoinsTheHandWhenItIs()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var (button, seat) = (panel.bottomArea.activeSkill, panel.inputExecutor!);
        host.Click(button.Object);
        host.Wait(0.3);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
        host.FindText(GameOPResultCode.Battle_ActiveSkillIsInCD.getDisplayString());

        // One cooldown action is made for each turn left, so a skill with 3 turns to go gets
        // three. They run through the seat's handler like other input, hence the wait until the
        // battle accepts input again.
        var turns = Enumerable.Range(0, seat.ownPlayer.activeSkillCard.turnLeft).Select(static DisplayActionBase (_) => new SkillCooldownDA(0, 1));
        seat.handler!.HandleAction(new TestPIAction(0, [.. turns], foolDirectDamageSecret: false));
        host.WaitUntil(() => battle.runtimeModel.modelState == EBattleModelState.AcceptInputAction, "the ready skill");
        host.Wait(0.5);
        // The skill has moved: its button beside the hand is hidden, and its card in the hand is
        // visible.
        Assert.False(button.container!.Active);
        Assert.True(panel.handPanelV3.activeSkillCard.container!.ActiveInHierarchy);
    }
}
