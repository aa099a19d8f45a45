using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Brings its element from a hidden pose to the one it was made in, and back. The element stands in the hidden pose
/// until it is shown.
/// </summary>
public class UIShowTweener : UITweener
{
    /// <summary>Where it hides, counted from where it is shown.</summary>
    public Vector3 _hideEndPos;
    public float _posDuring = 1;
    public Vector3 _hideEndScale;
    public float _scaleDuring = 1;
    public bool _startWithShow;

    /// <summary>The way in, played backwards as the way out.</summary>
    [NotCopied] private Sequence? _sequence;
    [NotCopied] private CancellationTokenSource? _linkedCts;
    [NotCopied] private bool _isShow;

    /// <summary>Counts motions and jumps to either end. Only the latest one decides the final state.</summary>
    [NotCopied] private int jumps;

    private bool IsMoving => _linkedCts is not null;

    private Sequence Way => _sequence ??= CreateTween();

    /// <summary>A cancelled one stops on its way and counts as shown.</summary>
    public override async Task Play(CancellationToken cancel)
    {
        if (_isShow && !IsMoving) return;
        if (await Move(forward: true, cancel)) _isShow = true;
    }

    /// <summary>Switches the element off at the end. A cancelled one does so at once.</summary>
    public async Task Hide(CancellationToken cancel)
    {
        if (!_isShow && !IsMoving) return;
        if (!await Move(forward: false, cancel)) return;
        _isShow = false;
        if (this != null) Object.Active = false;
    }

    public override void Complete()
    {
        jumps++;
        Object.Active = true;
        TaskUtil.CancelToken(ref _linkedCts);
        Way.Complete();
        // A listener of the hide's end may have deactivated it.
        Object.Active = true;
        _isShow = true;
    }

    public override void Rewind()
    {
        jumps++;
        Object.Active = true;
        TaskUtil.CancelToken(ref _linkedCts);
        Way.Rewind();
        Object.Active = false;
        _isShow = false;
    }

    protected override void OnCreated() => _ = Way;

    protected override void OnStarted()
    {
        if (!_startWithShow) return;
        _isShow = true;
        Way.Complete();
    }

    protected override void OnDestroyed()
    {
        _sequence?.Kill();
        TaskUtil.CancelToken(ref _linkedCts);
    }

    /// <returns>Whether its end still counts.</returns>
    private async Task<bool> Move(bool forward, CancellationToken cancel)
    {
        var jumpsBefore = ++jumps;
        TaskUtil.CancelToken(ref _linkedCts);
        var own = _linkedCts = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        var over = Way.AsTask(own.Token);
        if (forward) Way.PlayForward();
        else Way.PlayBackwards();
        Object.Active = true;
        await over;
        // Another motion may have begun since; its source is its own affair.
        if (ReferenceEquals(_linkedCts, own)) TaskUtil.CancelToken(ref _linkedCts);
        return jumps == jumpsBefore;
    }

    private Sequence CreateTween()
    {
        var scale = Transform.TweenScale(_hideEndScale, _scaleDuring).From();
        // A rectangle keeps its distance to its anchors when the screen changes.
        var move = Transform is RectTransform rect
            ? rect.TweenAnchoredPosition(rect.AnchoredPosition + new Vector2(_hideEndPos.X, _hideEndPos.Y), _posDuring).From()
            : Transform.TweenLocalPosition(Transform.LocalPosition + _hideEndPos, _posDuring).From();
        var way = new Sequence().Join(scale).Join(move);
        way.SetOwner(Object).Keep().Pause();
        return way;
    }
}
