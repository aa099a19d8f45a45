using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>How much the player has of a currency, with its icon at the left end and a plus that leads to the shop.</summary>
public sealed record CurrencyBarPiece(float Width, float Height, Currency Currency, bool Plus = true) : KitPiece(Width, Height)
{
    /// <summary>The middle of the room for the number.</summary>
    public float NumberCenter => Width / 2 + (Plus ? 6 : 14);

    /// <summary>The plus, for the pointer.</summary>
    public SKRect PlusArea
    {
        get
        {
            var size = Height * .94f;
            return Rects.At(Width - size * .62f, (Height - size) / 2, size, size);
        }
    }

    public override void Draw(SKCanvas canvas)
    {
        canvas.SoftShadow(Area.Move(0, 4), Height / 2, Palette.Ink.Opacity(.3f), 5);
        canvas.FillRound(Area.Grow(3), Height, Palette.Ink);
        using (var face = Paints.Vertical(Area, new(0xFF2A1B5E), new(0xFF47348F))) canvas.Round(Area, Height, face);
        canvas.DrawCurrency(Currency, 4, Height / 2, Height * 1.2f);
        if (Plus) canvas.DrawPiece(new IconButtonPiece(PlusArea.Width, KitColor.Green) { Sign = LineSign.Plus }, PlusArea.Left, PlusArea.Top);
    }
}
