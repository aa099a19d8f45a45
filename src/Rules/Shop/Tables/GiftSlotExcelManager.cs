namespace Morvia.Game.Entity;

public sealed class GiftSlotExcelManager : ExcelManager<GiftSlotExcelManager, GiftSlotExcelEntity, string>
{
    /// <summary>A new map of the gift's slots by sequence.</summary>
    public Dictionary<int, GiftSlotExcelEntity> GetSlotExcelTable(string giftId) =>
        GetList().Where(row => row.giftId == giftId).DistinctBy(static row => row.sequence).ToDictionary(static row => row.sequence);
}
