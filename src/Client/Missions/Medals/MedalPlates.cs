/*
 * Builds the "award" plate as an AwardPiece, which is square, so only the width counts.
 */
namespace ZarnGame.Client;

internal static class MedalPlates
{
    [SpritePlate("award")]
    private static KitPiece Award(RecipeValues recipe) =>
        new AwardPiece(recipe.Icon("icon"), recipe.Color("tint"), recipe.Named("ribbon", KitColor.Find), recipe.Size(180).Width);
}
