/*
 * Collects the card rules of one newbieId into a dictionary by card id.
 */
namespace Morvia.Game.Entity;

public sealed class AI_NewbieUseCardExcelManager : ExcelManager<AI_NewbieUseCardExcelManager, AI_NewbieUseCardExcelEntity, string>
{
    private readonly RowGroups<string, AI_NewbieUseCardExcelEntity> byNewbie;

    public AI_NewbieUseCardExcelManager() => byNewbie = GroupBy(row => row.newbieId);

    /// <summary>
    /// The first row of a card wins; without DistinctBy a repeated card would make ToDictionary
    /// throw. Empty for an unknown id.
    /// </summary>
    public Dictionary<int, AI_NewbieUseCardExcelEntity> GetExcelByNewbieId(string newbieId) =>
        (byNewbie.Find(newbieId) ?? []).DistinctBy(row => row.cardId).ToDictionary(row => row.cardId);
}
