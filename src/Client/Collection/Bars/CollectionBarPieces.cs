/*
 * Offers templates the "levelarrow" piece, whose look depends on the recipe's "full" flag alone.
 */
namespace ZarnGame.Client;

internal static class CollectionBarPieces
{
    [TemplatePiece("levelarrow")]
    private static PieceMaker LevelArrow(RecipeValues values)
    {
        var full = values.Flag("full");
        return (_, _, _) => new LevelArrowPiece(full);
    }
}
