/*
 * Scales the element to _scaleSize and back in one looping tween that Play awaits. A new Play
 * cancels the one before it, and so does destroying the component. Complete and Rewind do nothing
 * here.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Pulses its element's size a few times.</summary>
public class UISimpleScaleTweener : UITweener
{
    /// <summary>How often it goes there and back.</summary>
    public int _repeatTime = 1;

    /// <summary>Seconds of one way.</summary>
    public float _during = 0.5f;
    public Vector3 _scaleSize = Vector3.One;
    [NotCopied] private CancellationTokenSource? _linkedCts;

    public override async Task Play(CancellationToken cancel)
    {
        TaskUtil.CancelToken(ref _linkedCts);
        var own = _linkedCts = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        // One loop is one way, so a pulse takes two: a _repeatTime of 3 gives 6 loops, or 3
        // seconds at the default _during.
        var pulse = Transform.TweenScale(_scaleSize, _during).SetLoops(2 * _repeatTime, LoopKind.BackAndForth);
        await pulse.AsTask(own.Token);
        // AsTask only pauses a cancelled tween, so it is ended here in both cases.
        pulse.Kill();
        // A later Play may have put its own source into the field, and that one must not be
        // cancelled.
        if (ReferenceEquals(_linkedCts, own)) TaskUtil.CancelToken(ref _linkedCts);
    }

    public override void Complete() { }

    public override void Rewind() { }

    protected override void OnDestroyed() => TaskUtil.CancelToken(ref _linkedCts);
}
