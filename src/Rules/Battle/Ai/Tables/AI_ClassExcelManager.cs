/*
 * Finds the decision maker row for a class id and a card usage limit.
 */
namespace Morvia.Game.Entity;

public sealed class AI_ClassExcelManager : ExcelManager<AI_ClassExcelManager, AI_ClassExcelEntity, string>
{
    public const string DefaultClassName = "ZarnGame.AIDecisionMakerBaseV2";

    /// <summary>
    /// The key must be built just as in AI_ClassExcelEntity.ID.
    /// </summary>
    public AI_ClassExcelEntity? GetAIClassExcel(string id, EAICardUsageLimit limit) => GetDataByID($"{id}_{limit}");
}
