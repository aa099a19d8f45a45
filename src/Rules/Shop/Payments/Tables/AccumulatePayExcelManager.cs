/*
 * Groups the reward rows by accumulated type once for both queries, so that each looks through the
 * rows of a single type.
 */
namespace Morvia.Game.Entity;

public sealed class AccumulatePayExcelManager : ExcelManager<AccumulatePayExcelManager, AccumulatePayExcelEntity, int>
{
    private readonly RowGroups<EAccumulatedType, AccumulatePayExcelEntity> byType;

    public AccumulatePayExcelManager() => byType = GroupBy(row => row.accumulatedType);

    /// <summary>The player has paid enough for a reward that they haven't taken.</summary>
    public bool HasRewardToReceive(EAccumulatedType type, PlayerData playerData) =>
        byType.Find(type)?.Exists(row => new ReceiveAccumulatePayRewardGOP(row.id).check(playerData).IsGeneralSuccsess()) ?? false;

    /// <summary>
    /// Gives null when the type has no group; otherwise a new list, which the caller may change
    /// without disturbing the group.
    /// </summary>
    public List<AccumulatePayExcelEntity>? GetListByPayType(EAccumulatedType type) =>
        byType.Find(type)?.OrderBy(row => row.Order).ToList();
}
