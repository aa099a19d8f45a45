/*
 * Finds a sample row by its number with a linear search through the list.
 */
namespace Morvia.Game.Entity;

public sealed class SampleExcelManager : ExcelManager<SampleExcelManager, SampleExcelEntity, string>
{
    public SampleExcelEntity? getDataByIntID(int number) => GetList().Find(row => row.number == number);
}
