using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Deals the hand: all cards line up, and then each gained one is shown large before it takes its place.</summary>
public class GetCardEmphasizeTweener : Component, IObserver<SceneObjectCut>
{
    private const string DealCut = "DealCards";

    public float _moveTime = 1;
    [Part] public Transform _targetPos = null!;
    public float _scaleTime = 1;
    public Vector3 _targetScale = new(2);
    [NotCopied] private readonly Queue<SceneObjectCut> _cutQueue = new();
    [NotCopied] private readonly EventCut _cut = new();
    [NotCopied] private IDisposable? _unsubscriber;
    [NotCopied] private CancellationTokenSource? _cts;

    private static List<ICut> _cuts => [new DummyCut("LineUpCards"), new DummyCut(DealCut)];

    public Task PlayDealCard(CancellationToken cancel) => CutSystem.Instance.ExecuteCuts(_cuts, cancel);

    /// <summary>The gained cards, one after another. A cancelled run forgets those that it hasn't shown.</summary>
    public async Task Play(CancellationToken cancel)
    {
        TaskUtil.CancelToken(ref _cts);
        var own = _cts = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        var token = own.Token;
        try
        {
            while (!token.IsCancellationRequested && _cutQueue.TryDequeue(out var card))
            {
                if (card != null) await Show(card, token);
            }
        }
        finally
        {
            // Another run has a queue of its own.
            if (ReferenceEquals(_cts, own) || _cts is null) _cutQueue.Clear();
        }
    }

    private async Task Show(SceneObjectCut card, CancellationToken cancel)
    {
        try
        {
            await PlayCardEmphasize(card, cancel);
            await card.Play(cancel);
        }
        catch (OperationCanceledException) when (!cancel.IsCancellationRequested)
        {
            // The card has gone on its way; the others still want to be seen.
        }
    }

    public Task PlayCardEmphasize(SceneObjectCut card, CancellationToken cancel) => new Sequence()
        .Join(card.Transform.TweenPosition(_targetPos.Position, _moveTime))
        .Join(card.Transform.TweenScale(_targetScale, _scaleTime))
        .SetOwner(card.Object)
        .AsTask(cancel);

    public void SetUpCut()
    {
        _cut.PlayEvent += Play;
        DummyCut.AddRealCut(DealCut, _cut);
    }

    public void TeardownCut()
    {
        _cut.PlayEvent -= Play;
        DummyCut.RemoveRealCut(DealCut, _cut);
    }

    void IObserver<SceneObjectCut>.OnNext(SceneObjectCut card)
    {
        if (!_cutQueue.Contains(card)) _cutQueue.Enqueue(card);
    }

    void IObserver<SceneObjectCut>.OnError(Exception error) { }

    void IObserver<SceneObjectCut>.OnCompleted() { }

    protected override void OnCreated()
    {
        _unsubscriber = GetCardEmphasizeManager.Instance.Subscribe(this);
        SetUpCut();
    }

    protected override void OnDestroyed()
    {
        TaskUtil.CancelToken(ref _cts);
        _unsubscriber?.Dispose();
        TeardownCut();
    }
}
