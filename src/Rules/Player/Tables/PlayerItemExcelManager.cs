/*
 * Serves the player item table, and on request its enabled items by itemID.
 */
namespace Morvia.Game.Entity;

public sealed class PlayerItemExcelManager : ExcelManager<PlayerItemExcelManager, PlayerItemExcelEntity, string>
{
    /// <summary>
    /// Built anew on each call, so adding or removing entries doesn't touch the table.
    /// </summary>
    public Dictionary<string, PlayerItemExcelEntity> GetAllEnablePlayerItemTable() =>
        GetTable().Values.Where(item => item.IsEnable).ToDictionary(item => item.itemID);
}
