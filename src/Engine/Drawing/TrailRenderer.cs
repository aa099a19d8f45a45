using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Leaves a band behind a moving object that thins out and fades with age.</summary>
public sealed class TrailRenderer : Renderer
{
    [NotCopied] private readonly List<(Vector3 Place, double Time)> steps = [];
    [NotCopied] private readonly List<SKPoint> edge = [];

    /// <summary>Seconds until a piece has faded away.</summary>
    public float Lifetime { get; set; } = 0.5f;

    /// <summary>Width at the object, in units of the world.</summary>
    public float StartWidth { get; set; } = 1;

    public float EndWidth { get; set; }

    /// <summary>The colour at the far end; its alpha is the share that is left there.</summary>
    public SKColor EndColor { get; set; } = SKColors.White.WithAlpha(0);

    /// <summary>Lets new pieces grow; what is there fades in any case.</summary>
    public bool Emitting { get; set; } = true;

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Transform.Position, Transform.Position);
            foreach (var (place, _) in steps) bounds = new Bounds(Vector3.Min(bounds.Min, place), Vector3.Max(bounds.Max, place));
            return bounds;
        }
    }

    protected internal override SKRect DrawnArea => SKRect.Empty;

    protected internal override bool IsMoving => steps.Count > 1;

    /// <summary>Removes the trail, for example after a teleport.</summary>
    public void Clear() => steps.Clear();

    protected internal override void OnLateFrame()
    {
        var now = Object.World.Clock.GameTime;
        steps.RemoveAll(step => now - step.Time > Lifetime);
        var place = Transform.Position;
        if (Emitting && (steps.Count == 0 || steps[^1].Place != place)) steps.Add((place, now));
    }

    internal override SKRect CoverIn(in CameraView view, in SKMatrix plane)
    {
        if (steps.Count < 2) return SKRect.Empty;
        // Computing the exact bounds would cost more than clipping to the viewport.
        return view.Viewport;
    }

    protected internal override void Draw(Brush brush)
    {
        if (steps.Count < 2) return;
        edge.Clear();
        for (var i = 0; i < steps.Count; i++) edge.Add(EdgeAt(brush, i, 1));
        for (var i = steps.Count - 1; i >= 0; i--) edge.Add(EdgeAt(brush, i, -1));

        using var builder = new SKPathBuilder();
        builder.AddPoly([.. edge], close: true);
        using var band = builder.Detach();
        using var fading = SKShader.CreateLinearGradient(brush.ToPixels(steps[0].Place), brush.ToPixels(steps[^1].Place),
            [EndColor, SKColors.White], SKShaderTileMode.Clamp);
        brush.UsePixels();
        brush.Paint.Shader = fading;
        brush.Canvas.DrawPath(band, brush.Paint);
        brush.Paint.Shader = null;
    }

    private SKPoint EdgeAt(Brush brush, int step, int side)
    {
        var (place, time) = steps[step];
        var age = Math.Clamp((float)(Object.World.Clock.GameTime - time) / Math.Max(Lifetime, 1e-3f), 0, 1);
        var at = brush.ToPixels(place);
        var ahead = brush.ToPixels(steps[Math.Min(step + 1, steps.Count - 1)].Place);
        var behind = brush.ToPixels(steps[Math.Max(step - 1, 0)].Place);
        var along = new Vector2(ahead.X - behind.X, ahead.Y - behind.Y);
        var length = Math.Max(along.Length(), 1e-3f);
        var half = (StartWidth + ((EndWidth - StartWidth) * age)) * brush.PixelsPerUnitAt(place) / 2 * side;
        return new SKPoint(at.X - (along.Y / length * half), at.Y + (along.X / length * half));
    }
}
