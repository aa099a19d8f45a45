/*
 * Sets the terms of entry for a knockout tournament: who may sign up, what happens when too many
 * or too few do, and the bounds on the number of fighters. The rows only carry these choices, and
 * a KnockoutSeasonExcelEntity finds its row through RuleId.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Who may enter a knockout tournament.</summary>
[ProtoContract]
public class KnockoutRuleExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public EKnockoutSignRule SignableRule { get; init; }
    [ProtoMember(20)] public int SignablePlayerParam { get; init; }
    [ProtoMember(30)] public EKnockoutSignableExceedRule SignableExceedRule { get; init; }
    [ProtoMember(40)] public int MinFightPlayer { get; init; }
    [ProtoMember(50)] public int MaxFightPlayer { get; init; }
    [ProtoMember(60)] public EKnockoutNotEnoughRule PlayersNotEnoughRule { get; init; }

    public override string ID => id;
}

public sealed class KnockoutRuleExcelManager : ExcelManager<KnockoutRuleExcelManager, KnockoutRuleExcelEntity, string>;

/// <summary>
/// Protobuf writes the numbers, not the names, so changing a number changes what stored rows mean.
/// A row without this field reads as FairFightRank, the zero value.
/// </summary>
public enum EKnockoutSignRule
{
    SomePlayers = -1,
    FairFightRank = 0,
}

public enum EKnockoutSignableExceedRule
{
    RankSequence,
}

public enum EKnockoutNotEnoughRule
{
    GiveUp,
    FillWithEmpty,
}
