namespace Morvia.Game.Entity;

public sealed class ShopGroupExcelManager : ExcelManager<ShopGroupExcelManager, ShopGroupExcelEntity, string>
{
    private RowGroups<string, ShopGroupExcelEntity> groupTable => field ??= GroupBy(static row => row.groupId);

    /// <summary>The table's own list: copy it before changing it.</summary>
    public List<ShopGroupExcelEntity>? getDataByGroupId(string groupId) => groupTable.Find(groupId);

    /// <summary>A new list, without the card items for which the player's arena has no card.</summary>
    public List<ShopGroupExcelEntity> getLegalDataByGroupIdAndPlayerData(string groupId, PlayerDBEntity player) =>
        getDataByGroupId(groupId)?.FindAll(
            row => ShopItemExcelManager.Instance.GetDataByID(row.itemId) is { } item && item.GetArenaCards(player) is not []) ?? [];
}
