using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// The body that buttons, plates, panels and rows share, from below: soft shadow, ink outline, lip, face.
/// </summary>
public sealed record Slab(SKColor Top, SKColor Bottom, SKColor LipColor)
{
    public float Radius { get; init; } = 20;
    public float Outline { get; init; } = 4;
    /// <summary>Height of the lower edge that gives the slab its thickness.</summary>
    public float Lip { get; init; }
    /// <summary>How far the face is pressed towards the foot.</summary>
    public float Sunk { get; init; }
    public float Shadow { get; init; }
    public float ShadowDown { get; init; } = 6;
    public float ShadowBlur { get; init; } = 7;
    public float Opacity { get; init; } = 1;

    public SKRect FaceOf(SKRect area) => new(area.Left, area.Top + Sunk, area.Right, area.Bottom - Lip + Sunk);

    /// <summary>Returns the face, for what lies on it.</summary>
    public SKRect Draw(SKCanvas canvas, SKRect area)
    {
        if (Shadow > 0) canvas.SoftShadow(area.Move(0, ShadowDown), Radius, Palette.Ink.Opacity(Shadow), ShadowBlur);
        var standing = new SKRect(area.Left, area.Top + Sunk, area.Right, area.Bottom);
        canvas.FillRound(standing.Grow(Outline), Radius + Outline, Palette.Ink.Opacity(Opacity));
        if (Lip > 0) canvas.FillRound(standing, Radius, LipColor.Opacity(Opacity));
        var face = FaceOf(area);
        using var paint = Paints.Vertical(face, Top.Opacity(Opacity), Bottom.Opacity(Opacity));
        canvas.Round(face, Radius, paint);
        return face;
    }
}

public static class SlabLight
{
    /// <summary>The light that catches a face's upper edge and fades further down.</summary>
    public static void LightEdge(this SKCanvas canvas, SKRect face, float radius, float width, SKColor light, float top, float bottom, float fade)
    {
        using (canvas.Within(face, radius))
        {
            // Half of the line falls outside the face and is cut off.
            using var edge = Paints.FadingLine(width * 2, face.Top, light.Opacity(top), face.Top + fade, light.Opacity(bottom));
            canvas.Round(face, radius, edge);
        }
    }
}
