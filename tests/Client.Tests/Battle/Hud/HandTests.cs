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
