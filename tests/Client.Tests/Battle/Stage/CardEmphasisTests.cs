/*
 * Checks how gained cards are dealt: they are queued in GetCardEmphasizeManager.Instance, then
 * GetCardEmphasizeTweener moves them to the target one by one and plays them. NotingCard writes
 * its name to dealt when played, which gives the order. PlayDealCard is started without being
 * awaited, because it goes on only while the host runs.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class CardEmphasisTests : IDisposable
{
    private static readonly Vector3 Middle = new(0, 50, 0);

    private readonly HeadlessHost host = new();
    private readonly List<string> dealt = [];
    private readonly GetCardEmphasizeTweener dealer;

    public CardEmphasisTests()
    {
        var target = new SceneObject("Target").Transform;
        target.Position = Middle;
        dealer = (GetCardEmphasizeTweener)new SceneObject("Dealer")
            .AddComponent(new GetCardEmphasizeTweener { _targetPos = target, _moveTime = 0.2f, _scaleTime = 0.2f });
        DummyCut.AddRealCut("LineUpCards", new EventCut());
    }

    public void Dispose()
    {
        // The cut is registered by name through a static method, so it would outlive this test if
        // it weren't removed.
        DummyCut.RemoveRealCut("LineUpCards");
        host.Dispose();
    }

    [Fact]
    public void EachGainedCardIsShownOnceAndThenTakesItsPlace()
    {
        var (first, second) = (Card("first"), Card("second"));
        // The first card is queued twice but must be dealt once, so three entries give two names.
        foreach (var card in new[] { first, second, first }) GetCardEmphasizeManager.Instance.AddCardCut(card);
        dealer.PlayDealCard(default).Forget();
        // After 0.3 seconds the 0.2 second move is over and the first card has been played, while
        // the second has not.
        host.Wait(0.3);
        Assert.Equal(["first"], dealt);
        Assert.Equal(Middle, first.Transform.Position);
        host.WaitUntilQuiet();
        Assert.Equal(["first", "second"], dealt);
    }

    [Fact]
    public void ACardThatGoesMeanwhileDoesntHoldUpTheOthers()
    {
        var gone = Card("gone");
        foreach (var card in new[] { gone, Card("other") }) GetCardEmphasizeManager.Instance.AddCardCut(card);
        dealer.PlayDealCard(default).Forget();
        host.Wait(0.1);
        // At 0.1 seconds the card is halfway through its move, so it vanishes while the dealer is
        // busy with it.
        EngineObject.Destroy(gone.Object);
        host.WaitUntilQuiet();
        Assert.Equal(["other"], dealt);
    }

    [Fact]
    public void ACancelledDealForgetsTheRest()
    {
        using var end = new CancellationTokenSource();
        foreach (var name in new[] { "first", "second" }) GetCardEmphasizeManager.Instance.AddCardCut(Card(name));
        dealer.PlayDealCard(end.Token).Forget();
        host.Wait(0.1);
        end.Cancel();
        host.WaitUntilQuiet();
        // Nothing new is queued for this second deal, so a card left over from the cancelled one
        // would show up here. Whether the first card was still played is left open.
        dealer.PlayDealCard(default).Forget();
        host.WaitUntilQuiet();
        Assert.DoesNotContain("second", dealt);
    }

    private SceneObjectCut Card(string name) => (SceneObjectCut)new SceneObject(name).AddComponent(new NotingCard { Notes = dealt });

    private sealed class NotingCard : SceneObjectCut
    {
        public List<string> Notes { get; init; } = [];

        public override Task Play(CancellationToken cancel)
        {
            Notes.Add(Name);
            return Task.CompletedTask;
        }
    }
}
