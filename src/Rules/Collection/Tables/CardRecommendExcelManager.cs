/*
 * Groups recommendation rows by character, so that a character's card ids come back as a set
 * without repeats, empty when no group is found.
 */
namespace Morvia.Game.Entity;

public sealed class CardRecommendExcelManager : ExcelManager<CardRecommendExcelManager, CardRecommendExcelEntity, int>
{
    private readonly RowGroups<int, CardRecommendExcelEntity> byCharacter;

    public CardRecommendExcelManager() => byCharacter = GroupBy(row => row.characterId);

    public HashSet<int> GetRecommendCardSet(int characterId) =>
        [.. (byCharacter.Find(characterId) ?? []).Select(row => row.cardId)];
}
