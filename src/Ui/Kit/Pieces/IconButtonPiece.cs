using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A square button with one sign or icon on it.</summary>
public sealed record IconButtonPiece(float Size, KitColor Color, PressState State = PressState.Idle) : KitPiece(Size, Size)
{
    /// <summary>A stroke sign; goes before an icon.</summary>
    public LineSign? Sign { get; init; }

    /// <summary>A colour icon becomes a toy, a one-colour sign lies flat.</summary>
    public ArtIcon? Icon { get; init; }

    /// <summary>The icon's size as a share of the button's.</summary>
    public float Share { get; init; } = .6f;

    public override void Draw(SKCanvas canvas)
    {
        var button = new ButtonPiece(Size, Size, Color, State) { Radius = Size * .36f };
        button.Draw(canvas);
        var (x, y) = (button.Face.MidX, button.Face.MidY);
        if (Sign != null) Sign.Draw(canvas, x, y, Size * .16f, Size * .125f, Size * .055f, Size * .035f);
        else if (Icon is { Color: { } color } sign)
        {
            IconLibrary.DrawSign(canvas, sign.Name, x, y + Size * .035f, Size * Share, Palette.Ink.Opacity(.55f));
            IconLibrary.DrawSign(canvas, sign.Name, x, y, Size * Share, color);
        }
        else if (Icon is { } icon)
        {
            canvas.DrawToy(icon, x, y, Size * Share, ToyLook.Small, filter: State == PressState.Off ? ArtFilters.Locked : null);
        }
    }
}
