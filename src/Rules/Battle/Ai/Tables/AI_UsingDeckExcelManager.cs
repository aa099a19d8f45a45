/*
 * Groups deck rows by DeckID at construction. Callers must handle null for an unknown deck, and
 * CardOrder is not applied here.
 */
namespace Morvia.Game.Entity;

public sealed class AI_UsingDeckExcelManager : ExcelManager<AI_UsingDeckExcelManager, AI_UsingDeckExcelEntity, int>
{
    private readonly RowGroups<string, AI_UsingDeckExcelEntity> byDeck;

    public AI_UsingDeckExcelManager() => byDeck = GroupBy(row => row.DeckID);

    public List<AI_UsingDeckExcelEntity>? GetDeckData(string deckID) => byDeck.Find(deckID);
}
