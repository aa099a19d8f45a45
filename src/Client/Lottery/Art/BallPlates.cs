/*
 * Builds the ball and machine pieces from the values of a recipe.
 */
namespace ZarnGame.Client;

internal static class BallPlates
{
    /// <summary>
    /// Just the width is used, as a ball is square.
    /// </summary>
    [SpritePlate("ball")]
    private static KitPiece Ball(RecipeValues recipe) => new BallPiece(recipe.Color("tint"), recipe.Has("capsule"), recipe.Size(140).Width);

    [SpritePlate("ballmachine")]
    private static KitPiece Machine(RecipeValues recipe) => new BallMachinePiece(recipe.Member<BallMachinePiece.Layer>("layer"), recipe.Color("tint"));
}
