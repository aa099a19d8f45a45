/*
 * Finds the combos of a deck by its DeckID.
 */
namespace Morvia.Game.Entity;

public sealed class AI_ComboListExcelManager : ExcelManager<AI_ComboListExcelManager, AI_ComboListExcelEntity, int>
{
    private readonly RowGroups<string, AI_ComboListExcelEntity> byDeck;

    public AI_ComboListExcelManager() => byDeck = GroupBy(row => row.DeckID);

    /// <summary>
    /// Null, not an empty list, for a deck without combos, so callers must check.
    /// </summary>
    public List<AI_ComboListExcelEntity>? GetCombokData(string deckID) => byDeck.Find(deckID);
}
