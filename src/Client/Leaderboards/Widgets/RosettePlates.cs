/*
 * Turns a "rosette" recipe into a RosettePiece, as wide as the recipe's size.
 */
namespace ZarnGame.Client;

internal static class RosettePlates
{
    [SpritePlate("rosette")]
    private static KitPiece Rosette(RecipeValues recipe) => new RosettePiece(recipe.Color("tint"), (int)recipe.Number("petals", 0), recipe.Size(92).Width);
}
