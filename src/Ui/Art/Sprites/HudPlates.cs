using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The plates of the players' blocks in a battle.</summary>
internal static class HudPlates
{
    /// <summary>Room for outline and shadow.</summary>
    private const float Margin = 18;

    private static readonly SKColor SkyCenter = new(0xFF9BE0FF);
    private static readonly SKColor SkyEdge = new(0xFF3F7FD8);

    /// <summary>A dark plate with a touch of a side's colour.</summary>
    [SpritePlate("night")]
    public static KitPiece Night(RecipeValues recipe)
    {
        var size = recipe.Size(286);
        var side = recipe.Color("tint", Palette.Night6);
        return new InsetPiece(new NightPiece(size.Width, size.Height, recipe.Number("radius", 24))
        {
            Top = Palette.Night6.Mix(side, recipe.Number("share", .2f)),
            Bottom = Palette.Night7.Mix(side, recipe.Number("share", .2f) / 2),
            HasLip = !recipe.Flag("flat"),
            Opacity = .95f,
        }, Margin);
    }

    /// <summary>The frame of a face, with the sky behind it.</summary>
    [SpritePlate("portrait")]
    public static KitPiece Portrait(RecipeValues recipe) => new InsetPiece(
        new PortraitPiece(recipe.Size(86).Width, recipe.Color("tint"), recipe.Color("sky", SkyCenter), recipe.Color("second", SkyEdge)), Margin);
}
