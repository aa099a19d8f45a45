/*
 * Holds a table row that describes a start rule: its kind, a second rule, and parameters as
 * numbers and texts. The ProtoMember numbers identify the fields in serialised data, so they must
 * stay with their fields. The manager adds only the type needed to look rows up by id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What players choose before a battle's first turn.</summary>
[ProtoContract]
public class BattleStartRuleExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public EBattleStartRuleType speicalRule { get; init; }
    [ProtoMember(203)] public EBattleStartSecondRuleType secondRule { get; init; }
    [ProtoMember(204)] public List<int> intRuleParams { get; init; } = [];
    [ProtoMember(205)] public List<string> strRuleParams { get; init; } = [];
    [ProtoMember(206)] public string periodPaymentId { get; init; } = "";

    /// <summary>
    /// The same id also finds the three localised texts, so renaming it loses them.
    /// </summary>
    public override string ID => id;

    public string Name => Localizer.GetLocalization("BattleStartRuleName", id);
    public string Desc => Localizer.GetLocalization("BattleStartRuleDesc", id);
    public string BuyDesc => Localizer.GetLocalization("BattleStartRuleBuyDesc", id);
}

public sealed class BattleStartRuleExcelManager : ExcelManager<BattleStartRuleExcelManager, BattleStartRuleExcelEntity, string>;
