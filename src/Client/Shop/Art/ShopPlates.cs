/*
 * Ties the plate and template names in the attributes to the shop's art pieces, each built from
 * the size, colours and other values of its recipe.
 */
namespace ZarnGame.Client;

internal static class ShopPlates
{
    /// <summary>
    /// The window is square, so only the width of the recipe counts.
    /// </summary>
    [SpritePlate("shopwindow")]
    private static KitPiece Showcase(RecipeValues recipe) => new ShowcasePiece(recipe.Size(256).Width, recipe.Color("tint"));

    [SpritePlate("awning")]
    private static KitPiece Awning(RecipeValues recipe) =>
        new AwningPiece(recipe.Size(96).Width, recipe.Size(96).Height, recipe.Color("tint"), recipe.Color("second"));

    [SpritePlate("wallpaper")]
    private static KitPiece Wallpaper(RecipeValues recipe) => new WallpaperPiece(recipe.Size(256).Width, recipe.Size(256).Height, recipe.Color("tint"));

    [SpritePlate("heap")]
    private static KitPiece Heap(RecipeValues recipe) =>
        new HeapPiece(recipe.Member<Currency>("currency"), (int)recipe.Number("rows", 1), recipe.OptionalIcon("behind"));

    /// <summary>
    /// The shelf takes its size from the arguments of the returned maker, and nothing from the
    /// recipe.
    /// </summary>
    [TemplatePiece("shelf")]
    private static PieceMaker Shelf(RecipeValues values) => (width, height, _) => new ShelfPiece(width, height);
}
