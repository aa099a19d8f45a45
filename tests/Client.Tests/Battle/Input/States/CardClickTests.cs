/*
 * Drives the hand of cards through a headless client and checks which presses open, keep, play or
 * give up a card. Each test makes its own host, starts a battle with the shared fixture, finds the
 * input panel and then alternates simulated input with waits. Tests about the card after the
 * present one begin with PlayAnAttack, which builds on HoldAttacks and returns before the next
 * question is asked. Results are read mainly from currentUsingCard, from the bottom area's state
 * and from IsAsked. The lengths of the waits are part of what is tested, since the same click can
 * mean something else after half a second.
 */
using System.Numerics;
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>Which presses on a card in the hand choose it.</summary>
public class CardClickTests
{
    /// <summary>
    /// The card is clicked while no question is up, so it can only open later. With opensOptions
    /// the back press falls between the click and the question, and then currentUsingCard must stay
    /// null; without it the clicked card must be the open one.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACardClickedWhileTheLastOneIsShownOpensAfterItButNotOverTheOptions(bool opensOptions)
    {
        using var host = new HeadlessHost();
        var panel = PlayAnAttack(host);
        var next = panel.handPanelV3.currentHandCards.Values[2];
        host.Click(next.Object);
        if (opensOptions) host.PressBack();
        Assert.False(IsAsked());
        host.WaitUntil(IsAsked, "the next question", MostFrames);
        // The question alone doesn't prove that the card has opened. This moment gives it time to
        // open, or to show that it stays shut under the options.
        host.Wait(0.2);
        Assert.Equal(opensOptions ? null : next, panel.currentUsingCard);
    }

    /// <summary>
    /// The three places are the bare ground, a slot of the board and the dice button. For all of
    /// them the rule is the same: three quick clicks leave the card open, and one click after half
    /// a second gives it up.
    /// </summary>
    [Theory]
    [InlineData("ground")]
    [InlineData("slot")]
    [InlineData("dice")]
    public void ACardThatHasJustOpenedByItselfIsGivenUpOnlyByAClickAfterAPause(string place)
    {
        using var host = new HeadlessHost();
        var panel = PlayAnAttack(host);
        var next = panel.handPanelV3.currentHandCards.Values[2];
        host.Click(next.Object);
        host.WaitUntil(() => panel.currentUsingCard == next, "the next card", MostFrames);
        // The slot is searched for instead of fixed: it must not be the one the player stands on,
        // and the pointer must hit nothing at its point, so that the click reaches the board.
        // First throws if no slot fits, which fails the test before anything is clicked.
        var point = place switch
        {
            "ground" => host.At(1650, 500),
            "dice" => HeadlessHost.MiddleOf(panel.bottomArea.diceArea.btnDiceMain.Object),
            _ => ClientBattleControllerBase.Instance!.slotBehaTable.Values.SelectMany(static row => row.Values)
                .Where(slot => panel.inputExecutor!.ownPlayer.Place != new MapSlotCoordinate(slot.x, slot.y))
                .Select(PointOf).First(static point => Pointer.HitsAt(point).Count == 0),
        };
        host.KeepClicking(point, 3);
        Assert.Equal(next, panel.currentUsingCard);

        host.Wait(0.5);
        host.Click(point);
        host.Wait(0.3);
        Assert.Null(panel.currentUsingCard);
    }

    /// <summary>A missile isn't aimed at wonders.</summary>
    [Fact]
    public void ClicksOnAWrongTargetThatBeganBeforeTheCardOpenedDontGiveItUp()
    {
        using var host = new HeadlessHost();
        // With plenty of mana, the price can't be the reason why the missile is refused or given
        // up.
        MakeRich(StartBattle(host, Missile));
        var panel = host.Find<BattleInputPanel1>();
        var wonder = PointOf(ClientBattleControllerBase.Instance!.wonderBehaTable.Values.First());
        host.Click(wonder);
        // The card is opened by a call and not by a click, so the pointer never leaves the wonder.
        // The click before and the three after it thus form one run at one point, and the card
        // opens in the middle of it.
        panel.ActiveThisCard(panel.handPanelV3.currentHandCards.Values[0]);
        host.KeepClicking(wonder, 3);
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);

        host.Wait(0.5);
        // After the pause a new run begins. It started when the card was already open, so now the
        // wrong target does give the card up and the panel is idle again.
        host.KeepClicking(wonder, 2);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Fact]
    public void OnlyTheNextCardStandsOutAndItGoesBackToItsPlace()
    {
        using var host = new HeadlessHost();
        var panel = PlayAnAttack(host);
        var (first, next) = (panel.handPanelV3.currentHandCards.Values[2], panel.handPanelV3.currentHandCards.Values[1]);
        host.Click(first.Object);
        // The hand is refreshed between the two clicks, so the check of the scales also covers a
        // hand that was refreshed while the first choice stood out.
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.1);
        host.Click(next.Object);
        host.Wait(0.5);
        Assert.False(IsAsked());
        // The second click replaces the first choice: one card must be back at its starting scale
        // while the other has its enlarged one. The tuples compare both in one go, so a failure
        // shows both values.
        Assert.Equal((first.startingScale, next.enlargeWhenSelect), (first.Transform.LocalScale, next.Transform.LocalScale));

        host.WaitUntil(() => panel.currentUsingCard == next, "the next card", MostFrames);
        host.Wait(0.5);
        host.PressBack();
        host.Wait(0.5);
        // Scale and position are compared exactly, without a tolerance, so the wait before this
        // must outlast the whole way back.
        Assert.Equal((next.startingScale, next.GetTagetPos()), (next.Transform.LocalScale, next.Transform.LocalPosition));
    }

    [Fact]
    public void TheSkillsCardDoesntJoinTheHandEarlierBecauseACardIsClicked()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        // The counter is set in the data model and in the runtime model alike, so that both hold
        // the skill one turn away from use.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel]) model.players[0].activeSkillCard.turnLeft = 1;
        host.Click(panel.bottomArea.diceArea.btnDiceMain.Object);
        // The runtime model calls the skill usable before the player is asked for input. The click
        // on a card falls into that gap, which is the time when the skill's card could join the
        // hand too early.
        host.WaitUntil(() => battle.runtimeModel.players[0].activeSkillCard.IsSkillUsable, "the next turn", MostFrames);
        var skill = panel.handPanelV3.activeSkillCard;
        host.Click(panel.handPanelV3.currentHandCards.Values[1].Object);
        host.Wait(0.3);
        // Neither the question nor the skill's card may be there yet. Checking IsAsked as well
        // proves that the click really came before the own turn.
        Assert.Equal((false, false), (IsAsked(), skill.container!.Active));

        host.WaitUntil(IsAsked, "the own turn", MostFrames);
        Assert.True(skill.container.Active);
    }

    /// <summary>The green tick comes up where the last of four cards lay.</summary>
    [Fact]
    public void OnlyAClickAfterAPausePlaysAnAttack()
    {
        using var host = new HeadlessHost();
        var panel = HoldAttacks(host);
        // The point is worked out once and kept, because the card moves away when it opens. The
        // later clicks then hit whatever has come up in its old place.
        var card = HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[3].Object);
        host.KeepClicking(card, 3);
        Assert.Equal((true, EBattleBState.CardArea), (IsAsked(), panel.bottomArea.currentState));

        // The pause ends the run of clicks that opened the card. The next click at the same point
        // counts as an answer, and the question goes away because the attack is played.
        host.Wait(0.5);
        host.Click(card);
        host.WaitUntil(static () => !IsAsked(), "the card is shown");
    }

    /// <summary>
    /// The press begins in the other player's turn and ends in the own one. Held for 1 second, the
    /// card was only read and the panel stays idle; held for 0.1 seconds, it counts as a click and
    /// the card opens in CardDistance.
    /// </summary>
    [Theory]
    [InlineData(1, EBattleBState.PlayerIdle)]
    [InlineData(0.1, EBattleBState.CardDistance)]
    public void ACardThatIsHeldWhenTheOwnTurnBeginsIsOnlyRead(double seconds, EBattleBState expected)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.OtherPlayer);
        host.Press(HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[0].Object));
        host.Wait(seconds);
        // The turn has to begin between press and release. If the button were released first, this
        // would be an ordinary click in the other player's turn.
        panel.EnterOwnAction();
        host.Release();
        Assert.Equal(expected, panel.bottomArea.currentState);
    }

    /// <summary>
    /// The same two lengths as for a card in the hand, but on the top card of the deck: only the
    /// short press may bring up the message.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(0.1, true)]
    public void TheNextCardAsksForPatienceOnlyIfItIsClicked(double seconds, bool expected)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(EBattlePanelState.OtherPlayer);
        host.Press(HeadlessHost.MiddleOf(panel.handPanelV3.deckTopCard.Object));
        host.Wait(seconds);
        panel.EnterOwnAction();
        host.Release();
        host.Wait(0.1);
        // The pattern is also false when no message panel has been made yet, so a missing panel
        // counts as not shown.
        Assert.Equal(expected, host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true });
    }

    /// <summary>What is pressed in the card's old place doesn't reach the board, whether or not anything covers it yet.</summary>
    [Theory]
    [InlineData(Banana, 0)]
    [InlineData(Banana, 0.1)]
    [InlineData(PocketAngel, 0)]
    [InlineData(PocketAngel, 0.1)]
    public void ADoubleClickOnACardOnlyOpensIt(int card, double seconds)
    {
        using var host = new HeadlessHost();
        StartBattle(host, card);
        var panel = host.Find<BattleInputPanel1>();
        var place = HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[2].Object);
        host.Click(place);
        host.Wait(seconds);
        // The state after the first click is kept, and the second click must not change it. The
        // later check against PlayerIdle is needed too, since otherwise the test would pass if the
        // first click had opened nothing.
        var state = panel.bottomArea.currentState;
        host.Press(place);
        // This is asked while the button is still down, because it is the press that must count as
        // one on the UI and so be kept from the board.
        Assert.True(OverlapUIManager.isClickOnUI());
        host.Release();
        host.Wait(0.5);
        Assert.Equal(state, panel.bottomArea.currentState);
        Assert.NotEqual(EBattleBState.PlayerIdle, state);
        Assert.False(host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true });
    }

    [Fact]
    public void ACardThatIsLetGoUnderTheOptionsStaysInTheHand()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = HeadlessHost.MiddleOf(panel.handPanelV3.currentHandCards.Values[1].Object);
        host.Press(card);
        // The move starts a drag, and the button stays down while the options open. The release
        // then happens under the options and must not use the card.
        host.MoveTo(card + new Vector2(0, -100));
        host.PressBack();
        host.Wait(0.5);
        Assert.True(host.Find<BattleOptionPanel>().IsOpen);
        host.Release();
        host.Wait(0.5);
        Assert.Null(panel.currentUsingCard);

        // The second back press closes the options. A click at the old point must then open a
        // card, which shows that the hand lies in its place and takes input again.
        host.PressBack();
        host.Wait(0.5);
        host.Click(card);
        Assert.NotNull(panel.currentUsingCard);
    }

    /// <summary>It comes to the front when the drag begins.</summary>
    [Fact]
    public void ACardThatWasDraggedAndGivenUpLiesUnderItsRightNeighbourAgain()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var cards = panel.handPanelV3.currentHandCards.Values;
        var place = HeadlessHost.MiddleOf(cards[1].Object);
        host.Drag(place, place + new Vector2(0, -400));
        host.Wait(0.5);
        Assert.Equal(cards[1], panel.currentUsingCard);
        host.PressBack();
        host.Wait(0.5);
        Assert.Null(panel.currentUsingCard);
        // The order in the hand must equal the order by sibling index. Had the dragged card stayed
        // in front, it would be sorted to the end and the two sequences would differ.
        Assert.Equal(cards, cards.OrderBy(static card => card.Transform.SiblingIndex));
    }

    [Fact]
    public void ACardThatHasComeBackSaysThatItWasPlayedInThisTurn()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[0];
        // Setting the turn of its last use to the present one makes the card look played without
        // playing it. The mana given before rules out the price as the reason for the refusal.
        card.card!.roundOfLastUse = battle.dataModel.turnCount;
        host.Click(card.Object);
        host.FindText("Each card can be played once a turn.");
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Fact]
    public void EscapeOverTheQuestionWhetherToPlayACardClosesTheOptionsFirst()
    {
        using var host = new HeadlessHost();
        var panel = HoldAttacks(host);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.WaitUntil(() => host.IsShown("btnUse"), "the question");
        host.Click(panel.Btn_option.Object);
        host.Wait(0.5);
        Assert.True(host.Find<BattleOptionPanel>().IsOpen);
        host.PressBack();
        host.Wait(0.5);
        // Back closes one layer at a time: the options go and the question stays. Only the next
        // press gives up the card and makes the panel idle.
        Assert.Equal((false, true), (host.Find<BattleOptionPanel>().IsOpen, host.IsShown("btnUse")));
        host.PressBack();
        host.Wait(0.5);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    /// <summary>Waits until the first card of the hand is being shown.</summary>
    private static BattleInputPanel1 PlayAnAttack(HeadlessHost host)
    {
        var panel = HoldAttacks(host);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        Confirm(host);
        // The question disappears once the attack is confirmed, so callers get the panel in the
        // time between two questions, when a click can only choose the next card.
        host.WaitUntil(static () => !IsAsked(), "the card is shown");
        host.Wait(0.5);
        return panel;
    }

    /// <summary>Cards that only want a yes, and enough mana for them.</summary>
    private static BattleInputPanel1 HoldAttacks(HeadlessHost host)
    {
        var battle = StartBattle(host, TwoGoodBoys);
        battle.SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        // The mana was changed in the battle and not through the panel, so the hand is refreshed
        // before a test clicks on it.
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        return panel;
    }
}
