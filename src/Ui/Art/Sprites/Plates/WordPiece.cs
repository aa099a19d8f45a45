using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A word or number in one of the text styles, as large as its rectangle allows.</summary>
public sealed record WordPiece(string Word, TextStyle Style, SKSize Size) : KitPiece(Size.Width, Size.Height)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // Words are separated by _, because blanks separate values.
        canvas.DrawLineCentered(Word.Replace('_', ' '), Width / 2, Height / 2, Style with { Size = Height * .84f }, Width * .92f);
    }
}
