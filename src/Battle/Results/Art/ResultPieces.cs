/*
 * Ties names to drawing pieces: the template entries return a maker that is given its size later,
 * while the sprite entries build their piece at once from the recipe.
 */
namespace ZarnGame.Battle;

/// <summary>The names under which templates and sprite recipes ask for this folder's pieces.</summary>
internal static class ResultPieces
{
    [TemplatePiece("versus")]
    private static PieceMaker Versus(RecipeValues values)
    {
        // Read once, before the maker is returned, so each piece it makes shares this colour and
        // side.
        var (color, isRight) = (values.Named("color", KitColor.Find), values.Flag("right"));
        return (width, height, _) => new VersusSidePiece(width, height, color, isRight);
    }

    [TemplatePiece("floor")]
    private static PieceMaker Floor(RecipeValues values) => static (width, height, _) => new FloorPiece(width, height);

    [SpritePlate("banner")]
    private static KitPiece Banner(RecipeValues recipe) => new BannerPiece(recipe.Size(400).Width, recipe.Size(700).Height, recipe.Color("tint"));

    [SpritePlate("pedestal")]
    private static KitPiece Pedestal(RecipeValues recipe) => new PedestalPiece(recipe.Size(460).Width, recipe.Size(170).Height, recipe.Color("tint"));
}
