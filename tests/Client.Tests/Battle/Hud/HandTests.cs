using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class HandTests
{
    private const int Banana = 9;

    [Fact]
    public void ADrawnCardThatIsAdvisedOnItsWayArrivesInTheHand()
    {
        using var host = new HeadlessHost();
        PlayingTests.StartBattle(host, Banana);
        var hand = host.Find<BattleInputPanel1>().handPanelV3;
        var (index, card) = hand.currentHandCards.First();
        hand._dealer.Deal([card]);
        host.Wait(0.7);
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
        PlayingTests.StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        panel.SetStateWithType(state);
        var hand = panel.handPanelV3;
        var cards = hand.currentHandCards.Values.ToList();
        var home = HeadlessHost.MiddleOf(cards[0].Object);
        hand._dealer.Deal(cards.Take(2));
        host.Wait(0.4);
        host.Press(HeadlessHost.MiddleOf(cards[0].Object));
        host.MoveTo(host.At(960, 700));
        Assert.True(cards[0].isDragging);
        host.Wait(2);
        host.MoveTo(home);
        host.Release();
        host.Wait(0.5);
        host.PressBack();
        host.Wait(3);
        Assert.All(cards, static card => Assert.Equal((Vector3.One, card.GetTagetPos()), (card.Transform.LocalScale, card.Transform.LocalPosition)));
    }

    [Fact]
    public void TheHandClosesRanksAlsoAroundACardThatIsPressed()
    {
        using var host = new HeadlessHost();
        var battle = PlayingTests.StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[1];
        var place = HeadlessHost.MiddleOf(card.Object);
        host.Press(place);
        host.MoveTo(place + new Vector2(0, 300));
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(Banana, 1));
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
        var battle = PlayingTests.StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(Banana, 1));
        panel.RefreshUI(EUIType.Hand);
        host.Wait(1);
        var card = panel.handPanelV3.slotDeckHandCard.slotDeckTopCard;
        var place = HeadlessHost.MiddleOf(card.Object);
        host.Press(place);
        host.MoveTo(place + new Vector2(0, 300));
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
        var battle = PlayingTests.StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        Assert.All(Sizes(), static size => Assert.Equal(1, size, 0.001f));

        var start = new SomeoneTurnStartDA(0, turnTime: 30);
        start.ExcuteOutside(battle.runtimeModel);
        var isShown = false;
        battle.handlerTable[typeof(SomeoneTurnStartDA)].Clone().ExecuteDA(start, battle, _ => isShown = true);
        host.WaitUntil(() => isShown, "the turn's start");
        host.Wait(0.1);
        Assert.Contains(Sizes(), static size => size > 1.05f);
        Assert.Equal(1, panel.handPanelV3.deckTopCard.container!.Transform.LocalScale.X);

        IEnumerable<float> Sizes() => panel.handPanelV3.currentHandCards.Values.Select(static card => card.container!.Transform.LocalScale.X);
    }
}
