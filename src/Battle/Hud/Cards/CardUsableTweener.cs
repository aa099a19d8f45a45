using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Pulses a card that has become worth playing.</summary>
public class CardUsableTweener : Component
{
    /// <summary>Seconds in which the card grows for the last time; all pulses take twice as long.</summary>
    public float _time = 0.5f;
    public SKColor _finalColor = new(0, 255, 0);

    /// <summary>Its colour pulses, too.</summary>
    public Graphic? _text;
    public Vector3 _scale = new(2, 2, 2);
    public int _loopTime = 2;
    [NotCopied] private CancellationTokenSource? _cts;
    [NotCopied] private Tween? _sequence;

    public Task Play(CancellationToken cancel)
    {
        TaskUtil.CancelToken(ref _cts);
        Rewind();
        _cts = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        var pulse = new Sequence().Join(Transform.TweenScale(_scale, _time / _loopTime));
        if (_text != null) pulse.Join(_text.TweenColor(_finalColor, _time / _loopTime));
        _sequence = pulse.SetLoops(_loopTime * 2, LoopKind.BackAndForth).SetOwner(Object).Keep();
        return _sequence.AsTask(_cts.Token);
    }

    /// <summary>Back to the size and colour before the pulse.</summary>
    public void Rewind()
    {
        _sequence?.Rewind();
        _sequence?.Kill();
        _sequence = null;
    }

    protected override void OnDisabled() => TaskUtil.CancelToken(ref _cts);
}
