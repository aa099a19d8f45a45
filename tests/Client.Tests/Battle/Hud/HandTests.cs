/*
 * Disturbs the player's hand while cards are moving, dragged or refreshed, and checks that each
 * ends where it belongs. Each test starts a battle on its own host, finds the BattleInputPanel1
 * and works on its handPanelV3, partly by calls and partly with the pointer. Times matter: short
 * waits catch a card in the middle of its way, longer ones let everything come to rest. At rest a
 * card has scale one and lies at GetTagetPos.
 */
using System.Numerics;
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

public sealed class HandTests
{
    [Fact]
    public void ADrawnCardThatIsAdvisedOnItsWayArrivesInTheHand()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var hand = host.Find<BattleInputPanel1>().handPanelV3;
        var (index, card) = hand.currentHandCards.First();
        // Deals a card that is already in the hand, which sends it on its way once more.
        hand._dealer.Deal([card]);
        host.Wait(0.7);
        // Proves that the card is still being presented, enlarged, when the shake comes; otherwise
        // the test would disturb nothing.
        Assert.True(card.Transform.LocalScale.X > 1.2f);
        hand.ShakeHandCards(index);
        host.Wait(3);
        Assert.False(hand._dealer.Holds(card));
        Assert.Equal((Vector3.One, card.GetTagetPos()), (card.Transform.LocalScale, card.Transform.LocalPosition));
    }

    /// <summary>A lesson's cards follow the pointer; others stay where they are.</summary>
    [Theory]
    [InlineData(EBattlePanelState.Action)]
    [InlineData(EBattlePanelState.TutorialAction)]
    public void ADrawnCardThatIsDraggedOnItsWayAndGivenUpArrivesInTheHand(EBattlePanelState state)
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(state);
        var hand = panel.handPanelV3;
        var cards = hand.currentHandCards.Values.ToList();
        // Measured before dealing, while the card still lies in its place. The drag is brought
        // back here before the release.
        var home = HeadlessHost.MiddleOf(cards[0].Object);
        hand._dealer.Deal(cards.Take(2));
        host.Wait(0.4);
        // The middle is measured anew, as the card has moved for 0.4 seconds since it was dealt.
        host.Press(HeadlessHost.MiddleOf(cards[0].Object));
        host.MoveTo(host.At(960, 700));
        Assert.True(cards[0].isDragging);
        // Long enough for the deal to run out while the card is held, so that drag and deal
        // compete for its place.
        host.Wait(2);
        host.MoveTo(home);
        host.Release();
        host.Wait(0.5);
        // Gives up a card that the release may have left chosen; only then can it return to rest.
        host.PressBack();
        host.Wait(3);
        Assert.All(cards, static card => Assert.Equal((Vector3.One, card.GetTagetPos()), (card.Transform.LocalScale, card.Transform.LocalPosition)));
    }

    [Fact]
    public void TheHandClosesRanksAlsoAroundACardThatIsPressed()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[1];
        var place = HeadlessHost.MiddleOf(card.Object);
        host.Press(place);
        host.MoveTo(place + new Vector2(0, 300));
        // The card goes into both the data model and the runtime model, so that they agree on the
        // hand when the panel is refreshed.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(Banana, 1));
        // Refreshed while the card is still held: its place in the row changes, and it must go to
        // the new one after the release, more than 20 to the right, instead of back to where it
        // was pressed.
        panel.RefreshUI(EUIType.Hand);
        host.Release();
        host.Wait(0.5);
        host.PressBack();
        host.Wait(1);
        Assert.True(HeadlessHost.MiddleOf(card.Object).X > place.X + 20);
    }

    [Fact]
    public void AFoundCardThatWasDraggedWhileTheHandWasRefreshedCanBeClicked()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(Banana, 1));
        panel.RefreshUI(EUIType.Hand);
        host.Wait(1);
        var card = panel.handPanelV3.slotDeckHandCard.slotDeckTopCard;
        var place = HeadlessHost.MiddleOf(card.Object);
        host.Press(place);
        host.MoveTo(place + new Vector2(0, 300));
        // The second refresh falls into the drag. Afterwards the card must be neither chosen nor
        // deaf to clicks at its old place.
        panel.RefreshUI(EUIType.Hand);
        host.Release();
        host.Wait(0.5);
        host.PressBack();
        host.Wait(0.5);
        Assert.Null(panel.currentUsingCard);
        host.Click(place);
        Assert.Equal(card, panel.currentUsingCard);
    }

    [Fact]
    public void CardsWorthPlayingPulseWhileThePlayerCanAlreadyThrow()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        Assert.All(Sizes(), static size => Assert.Equal(1, size, 0.001f));

        var start = new SomeoneTurnStartDA(0, turnTime: 30);
        // The turn is first applied to the runtime model, then displayed by the handler, which
        // finds the new state already there.
        start.ExcuteOutside(battle.runtimeModel);
        var isShown = false;
        battle.handlerTable[typeof(SomeoneTurnStartDA)].Clone().ExecuteDA(start, battle, _ => isShown = true);
        host.WaitUntil(() => isShown, "the turn's start");
        host.Wait(0.1);
        // Pulsing changes the size all the time, so it is enough that one card is above 1.05 at
        // this moment. The top card of the deck must not join in.
        Assert.Contains(Sizes(), static size => size > 1.05f);
        Assert.Equal(1, panel.handPanelV3.deckTopCard.container!.Transform.LocalScale.X);

        // Reads the scales anew at each call, so the same function serves before and after the
        // turn's start.
        IEnumerable<float> Sizes() => panel.handPanelV3.currentHandCards.Values.Select(static card => card.container!.Transform.LocalScale.X);
    }

    [Fact]
    public void ASkillThatBecomesReadyGlowsInTheHand()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        // The model must already call the skill ready, with no turns left, when the animation for
        // the cooldown is asked for.
        player.activeSkillCard.IsSkillUsable = true;
        player.activeSkillCard.turnLeft = 0;
        panel.SkillCardAnimation(new SkillCooldownDA(player.playerIndex, currentTurn: 1), null);
        host.WaitUntil(() => panel.handPanelV3.activeSkillCard._usableFrame is { ActiveInHierarchy: true }, "the glow");
    }

    [Fact]
    public void OnlyTheDrawnCardIsShownBeforeItTakesItsPlaceInTheHand()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, PocketAngel);
        var hand = host.Find<BattleInputPanel1>().handPanelV3;
        // Each round begins with the hand the last one left, so cards are drawn into different
        // hands.
        for (var round = 0; round < 3; round++)
        {
            MakeRich(battle);
            // A copy of the keys, since the hand changes while the card is played. What is new
            // compared with it is the drawn card, and Single demands exactly one.
            var before = hand.currentHandCards.Keys.ToList();
            host.Click(hand.currentHandCards.Values[0].Object);
            ChooseSomebody(host);
            host.WaitUntil(() => hand.currentHandCards.Keys.Except(before).Any(), "the drawn card");
            var drawn = hand.currentHandCards[hand.currentHandCards.Keys.Except(before).Single()];
            var known = hand.currentHandCards.Values.Where(card => card != drawn).ToList();
            // The highest place among the old cards before the presentation. For 120 frames none
            // may rise more than 1 above it, while the drawn card must grow beyond 1.2 and return
            // to its starting scale.
            var highest = known.Max(static card => card.Transform.LocalPosition.Y);
            var largest = 0f;
            for (var frame = 0; frame < 120; frame++)
            {
                host.Step();
                largest = Math.Max(largest, drawn.Transform.LocalScale.X);
                Assert.All(known, card => Assert.True(card.Transform.LocalPosition.Y <= highest + 1, "An old card leaps out of the hand"));
            }
            Assert.True(largest > 1.2f, "The drawn card isn't shown");
            Assert.Equal(drawn.startingScale, drawn.Transform.LocalScale);
            // The next round clicks a card, so it has to wait until the battle asks for input
            // again.
            host.WaitUntil(IsAsked, "the next question", MostFrames);
        }
    }
}
