/*
 * Finds rule rows by an id made of a group and the enum member's name, such as Area_Cross. It has
 * to match CardRuleExcelEntity.ID, so renaming an enum member breaks the lookup.
 */
namespace Morvia.Game.Entity;

public sealed class CardRuleExcelManager : ExcelManager<CardRuleExcelManager, CardRuleExcelEntity, string>
{
    public CardRuleExcelEntity? GetDistanceExcel(EDistanceRule rule) => GetDataByID($"Distance_{rule}");

    public CardRuleExcelEntity? GetAreaExcel(EDistanceRule rule) => GetDataByID($"Area_{rule}");

    public CardRuleExcelEntity? GetAreaExcel(DistanceStruct area) => GetAreaExcel(area.rule);

    public CardRuleExcelEntity? GetTargetExcel(EBattleTargetType target) => GetDataByID($"Target_{target}");
}
