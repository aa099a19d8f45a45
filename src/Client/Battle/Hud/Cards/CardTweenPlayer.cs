/*
 * Moves a card to the place last given to SetTargetPos while bringing it to normal size. Each Play
 * stops the flight before it, and destruction stops the present one.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A card's flight to its place in the hand.</summary>
public class CardTweenPlayer : SceneObjectCut
{
    /// <summary>After each flight that ran to its end or was stopped.</summary>
    [NotCopied] public Action? OnPlayed;

    /// <summary>Seconds.</summary>
    public float _time = 0.8f;
    [NotCopied] private Vector3 _targetPos;
    [NotCopied] private CancellationTokenSource? _linkedCts;

    public void SetTargetPos(Vector3 position) => _targetPos = position;

    public override async Task Play(CancellationToken cancel)
    {
        TaskUtil.CancelToken(ref _linkedCts);
        // Kept in a local as well, because a later Play replaces the field while this one still
        // waits.
        var own = _linkedCts = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        var flight = new Sequence()
            .Join(Transform.TweenLocalPosition(_targetPos, _time))
            .Join(Transform.TweenScale(Vector3.One, _time));
        await flight.SetOwner(Object).AsTask(own.Token);
        if (this == null) return;
        OnPlayed?.Invoke();
        // If a newer flight has taken over the field, its token must not be cancelled here.
        if (ReferenceEquals(_linkedCts, own)) TaskUtil.CancelToken(ref _linkedCts);
    }

    protected override void OnDestroyed() => TaskUtil.CancelToken(ref _linkedCts);
}
