using Engine;

namespace ZarnGame.Client;

/// <summary>Moves a streak of light across a rectangle, pauses, and starts again. The streak is anchored at the rectangle's pivot.</summary>
internal sealed class LightSweep(Image streak, RectTransform area)
{
    private float flashTime;

    public void Restart()
    {
        flashTime = 0;
        streak.Enabled = true;
        MoveTo(area.LocalRect.Min.X);
    }

    /// <param name="speed">Widths per second.</param>
    /// <param name="pause">Seconds between two sweeps.</param>
    public void Step(float speed, float pause)
    {
        var (min, size) = area.LocalRect;
        var x = streak.Rect.AnchoredPosition.X;
        if (x < min.X + size.X)
        {
            MoveTo(x + size.X * Clock.FrameTime * speed);
            return;
        }
        streak.Enabled = false;
        flashTime += Clock.FrameTime;
        if (flashTime > pause) Restart();
    }

    private void MoveTo(float x) => streak.Rect.AnchoredPosition = streak.Rect.AnchoredPosition with { X = x };
}
