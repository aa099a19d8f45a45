using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Wags its object to and fro, less and less.</summary>
public class UIShaker : Component
{
    private const float SecondsPerSwing = 0.06f;

    /// <summary>Degrees.</summary>
    public float amplitude;
    public float time;
    [NotCopied] private Sequence? swings;
    [NotCopied] private Vector3 rest;

    public void Shake()
    {
        // Shaken again on its way: it still rests where it did before.
        if (swings is { IsActive: true }) Transform.LocalEulerAngles = rest;
        Object.KillTweens();
        rest = Transform.LocalEulerAngles;

        var count = Math.Max(2, (int)(time / SecondsPerSwing));
        swings = new Sequence();
        for (var i = 1; i <= count; i++)
        {
            var angle = amplitude * (1 - ((float)i / count)) * (i % 2 == 0 ? -1 : 1);
            swings.Append(Transform.TweenLocalRotation(rest + new Vector3(0, 0, angle), time / count));
        }
    }
}
