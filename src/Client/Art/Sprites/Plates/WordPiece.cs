using SkiaSharp;

namespace ZarnGame;

/// <summary>A word or number in one of the text styles, as large as its rectangle allows.</summary>
public sealed record WordPiece(string Word, string Style, SKSize Size) : KitPiece(Size.Width, Size.Height)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var style = TextStyles.Find(Style) ?? throw new FormatException($"there is no text style \"{Style}\"");
        style = style with { Size = Height * .84f };
        canvas.DrawLineCentered(Word.Replace('_', ' '), Width / 2, Height / 2, style, Width * .92f);
    }
}
