namespace ZarnGame;

internal static class ChestPlates
{
    [SpritePlate("treasure")]
    private static KitPiece Treasure(RecipeValues recipe) => new TreasurePiece(
        recipe.Has("chest") ? recipe.Named("chest", ChestKind.Find) : new ChestKind("", recipe.Color("body"), recipe.Color("band"), recipe.Color("lock")),
        recipe.Has("part") ? recipe.Member<TreasurePiece.Part>("part") : TreasurePiece.Part.Closed,
        recipe.Size(200).Width);
}
