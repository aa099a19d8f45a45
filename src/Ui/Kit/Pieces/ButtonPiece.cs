using SkiaSharp;

namespace ZarnGame.Ui;

public enum PressState
{
    Idle,
    Hover,
    Down,
    Off,
}

/// <summary>A button without its caption: <see cref="ButtonCaption"/> puts text and icon on it.</summary>
public sealed record ButtonPiece(float Width, float Height, KitColor Color, PressState State = PressState.Idle) : KitPiece(Width, Height)
{
    /// <summary>0 takes the radius that fits the height.</summary>
    public float Radius { get; init; }

    /// <summary>The colours in use: a button that is off shows none of its own.</summary>
    public KitColor Shown => State == PressState.Off ? KitColor.Off : Color;

    /// <summary>What the pointer touches; it moves down with a press, and the caption with it.</summary>
    public SKRect Face => Body.FaceOf(Area);

    private float CornerRadius => Radius > 0 ? Radius : Math.Min(Height * .34f, 30);

    private Slab Body
    {
        get
        {
            var lip = Math.Clamp(Height * .11f, 5, 11);
            var (top, bottom) = State switch
            {
                PressState.Hover => (Shown.Top.Lighter(.25f), Shown.Bottom.Lighter(.14f)),
                PressState.Down => (Shown.Top.Darker(.08f), Shown.Bottom.Darker(.08f)),
                _ => (Shown.Top, Shown.Bottom),
            };
            return new(top, bottom, Shown.Lip)
            {
                Radius = CornerRadius,
                Lip = lip,
                Sunk = State == PressState.Down ? lip * .75f : 0,
                Shadow = .38f,
            };
        }
    }

    public override float? Seam => CornerRadius + 8;

    public override void Draw(SKCanvas canvas)
    {
        var face = Body.Draw(canvas, Area);
        var gloss = new SKRect(face.Left + 7, face.Top + 6, face.Right - 7, face.Top + face.Height * .46f);
        using (canvas.Within(face, CornerRadius))
        {
            using var shine = Paints.Vertical(face, Palette.White.Opacity(.36f), Palette.White.Opacity(.1f));
            canvas.Round(gloss, CornerRadius * .66f, shine);
        }
        canvas.LightEdge(face, CornerRadius, 2.5f, Palette.White, .6f, 0, face.Height * .6f);
    }
}
