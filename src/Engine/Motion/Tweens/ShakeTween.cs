using System.Numerics;

namespace Engine;

/// <summary>Shakes a place about where it stands, less and less. The same shake looks the same each time.</summary>
internal sealed class ShakeTween(Transform place, Vector3 strength, float seconds) : Tween(Ease.Linear)
{
    private const float SwingsPerSecond = 11;

    private Vector3 rest;
    private bool begun;

    private protected override double Length => seconds;

    private protected override void ShowStart()
    {
        if (begun && !place.Destroyed) place.LocalPosition = rest;
    }

    private protected override void Show(double time)
    {
        if (place.Destroyed) return;
        if (!begun) rest = place.LocalPosition;
        begun = true;
        var left = seconds <= 0 ? 0 : 1 - (float)(time / seconds);
        var swing = (float)time * SwingsPerSecond * MathF.Tau;
        // Unrelated frequencies, so that the shake shows no pattern.
        place.LocalPosition = rest + strength * left * left * new Vector3(MathF.Sin(swing), MathF.Sin(swing * 1.37f + 1), MathF.Sin(swing * 0.81f + 2));
    }
}
