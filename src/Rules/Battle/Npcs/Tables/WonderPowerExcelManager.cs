/*
 * Finds a wonder's power row by composing the same wonderID_wonderPower key that the row's ID
 * returns.
 */
namespace Morvia.Game.Entity;

public sealed class WonderPowerExcelManager : ExcelManager<WonderPowerExcelManager, WonderPowerExcelEntity, string>
{
    public WonderPowerExcelEntity? GetDataBy_WonderID_Power(string wonderID, int power) => GetDataByID($"{wonderID}_{power}");
}
