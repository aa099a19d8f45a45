/*
 * Supplies drawn backgrounds and sprites by name. "cardpage" and "strip" are template pieces that
 * take the size they are given, while "pattern" and "filtermedal" are sprites of a fixed size.
 * Each method turns recipe values into a piece, and the private records draw the strip and the
 * medal.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The drawn pieces and sprites of the collection.</summary>
internal static class CollectionPlates
{
    [TemplatePiece("cardpage")]
    private static PieceMaker CardPage(RecipeValues values) =>
        (width, height, _) => new NightPiece(width, height, 34) { Top = new(0xFF6A55BE), Bottom = new(0xFF40308A), Shadow = .5f };

    [TemplatePiece("strip")]
    private static PieceMaker Strip(RecipeValues values) => (width, height, _) => new StripPiece(width, height);

    [SpritePlate("pattern")]
    private static KitPiece Pattern(RecipeValues values) =>
        new PatternPiece(1920, 1080, values.Color("top", Palette.Night6), values.Color("middle", Palette.Night7), values.Color("bottom", Palette.Night9));

    /// <summary>
    /// The with expression changes the sign on a copy, so the family that Find returns keeps its
    /// own.
    /// </summary>
    [SpritePlate("filtermedal")]
    private static KitPiece FilterMedal(RecipeValues values) =>
        new FilterMedalPiece(values.Named("family", CardFamily.Find) with { Sign = values.Text("icon", "aura") });

    /// <summary>The paper band along the top of the page, which carries its controls.</summary>
    private sealed record StripPiece(float Width, float Height) : KitPiece(Width, Height)
    {
        public override void Draw(SKCanvas canvas)
        {
            // The larger ink shape goes first; the paper then covers all but its edge, which
            // remains as an outline.
            canvas.FillRound(Area.Grow(4), 32, Palette.Ink);
            using var paper = Paints.Vertical(Area, new(0xFFFFF1D3), new(0xFFF8DFB4));
            canvas.Round(Area, 29, paper);
        }
    }

    private sealed record FilterMedalPiece(CardFamily Family) : KitPiece(60, 60)
    {
        public override void Draw(SKCanvas canvas) => Family.DrawMedal(canvas, 30, 30, 24, Family.Center);
    }
}
