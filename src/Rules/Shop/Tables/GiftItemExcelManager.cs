/*
 * Finds the items of one gift slot by gift and sequence, through an index built on first use and
 * then kept.
 */
namespace Morvia.Game.Entity;

public sealed class GiftItemExcelManager : ExcelManager<GiftItemExcelManager, GiftItemExcelEntity, string>
{
    private RowGroups<(string, int), GiftItemExcelEntity> itemTable => field ??= GroupBy(static row => (row.giftId, row.sequence));

    public List<GiftItemExcelEntity>? GetItemList(string giftId, int sequence) => itemTable.Find((giftId, sequence));
}
