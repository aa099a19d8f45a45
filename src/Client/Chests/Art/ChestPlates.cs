/*
 * Turns the values of a sprite recipe into the KitPiece that draws it, with one factory method for
 * each plate name.
 */
namespace ZarnGame.Client;

internal static class ChestPlates
{
    [SpritePlate("mystery")]
    private static KitPiece Mystery(RecipeValues recipe) => new MysteryCardPiece(recipe.Named("frame", CardFrame.Find), recipe.Size(140).Width);

    [SpritePlate("light")]
    private static KitPiece Light(RecipeValues recipe) => new LightPiece(recipe.Size(512).Width);

    /// <summary>
    /// The size is fixed, and the epic frame serves as a base of which three colours are replaced.
    /// </summary>
    [SpritePlate("burst")]
    private static KitPiece Burst(RecipeValues recipe) =>
        new BurstPiece(960, 540, CardFrame.Epic with { Light = recipe.Color("light"), Main = recipe.Color("tint"), Lip = recipe.Color("edge") });

    /// <summary>
    /// A recipe either names a chest kind or gives its three colours; without a part the closed
    /// chest is drawn.
    /// </summary>
    [SpritePlate("treasure")]
    private static KitPiece Treasure(RecipeValues recipe) => new TreasurePiece(
        recipe.Has("chest") ? recipe.Named("chest", ChestKind.Find) : new ChestKind("", recipe.Color("body"), recipe.Color("band"), recipe.Color("lock")),
        recipe.Has("part") ? recipe.Member<TreasurePiece.Part>("part") : TreasurePiece.Part.Closed,
        recipe.Size(200).Width);
}
