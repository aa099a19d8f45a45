using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A switch. Its word stands beside the knob: left of it when on, right of it when off.</summary>
public sealed record TogglePiece(bool On) : KitPiece(112, 52)
{
    private static readonly SKColor KnobLow = new(0xFFFBE6BF);

    /// <summary>The middle of the room for the word.</summary>
    public float WordCenter => On ? 36 : 76;

    public override void Draw(SKCanvas canvas)
    {
        canvas.FillRound(Area.Grow(4), 30, Palette.Ink);
        using (var track = On
            ? Paints.Vertical(Area, KitColor.Green.Bottom, new(0xFF8BE85A))
            : Paints.Vertical(Area, Palette.Night8, KitColor.Night.Bottom))
        {
            canvas.Round(Area, 26, track);
        }

        var x = On ? 84 : 28;
        canvas.FillCircle(x, 26, 29, Palette.Ink);
        canvas.FillCircle(x, 27, 25, Palette.PaperLip);
        using var knob = Paints.Vertical(Rects.Around(x, 24, 49), Palette.White, KnobLow);
        canvas.DrawCircle(x, 24, 24.5f, knob);
    }
}
