/*
 * Finds a cut-in's row by text id and side, or null without a match.
 */
namespace Morvia.Game.Entity;

public sealed class CutInExcelManager : ExcelManager<CutInExcelManager, CutInExcelEntity, int>
{
    public CutInExcelEntity? GetDataByDataId(string dataId, ECutInDisplayType displayType) =>
        GetList().Find(row => row.dataId == dataId && row.displayType == displayType);
}
