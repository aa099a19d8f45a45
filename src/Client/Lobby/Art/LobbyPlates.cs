/*
 * Binds recipe names to factories through the attribute on each method. A factory reads its
 * piece's arguments from the recipe by key, so a renamed plate or key must change in the recipes
 * too.
 */
namespace ZarnGame.Client;

/// <summary>The names under which sprite recipes ask for this folder's pieces.</summary>
internal static class LobbyPlates
{
    [SpritePlate("homeisland")]
    private static KitPiece HomeIsland(RecipeValues recipe) => new HomeIslandPiece();

    [SpritePlate("islet")]
    private static KitPiece Islet(RecipeValues recipe) => new IsletPiece(recipe.Text("thing"), recipe.Text("left"), recipe.Text("right"));

    [SpritePlate("poster")]
    private static KitPiece Poster(RecipeValues recipe) => new PosterPiece(recipe.Color("tint"), recipe.Text("hero"), recipe.Icon("icon"));

    [SpritePlate("shade")]
    private static KitPiece Shade(RecipeValues recipe) => new ShadePiece();
}
