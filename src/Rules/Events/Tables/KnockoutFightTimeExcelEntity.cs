/*
 * Splits a fight phase into waiting, queueing, finishing and over, by three offsets counted from
 * the start of the phase. GetStatus tests them one after the other, so a row has to keep
 * StartTime, LastQueueTime and FinishTime in ascending order for every status to be reachable.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The times of a fight phase.</summary>
[ProtoContract]
public class KnockoutFightTimeExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string FightRuleId { get; init; } = "";
    [ProtoMember(10)] public TimeSpan StartTime { get; init; }
    [ProtoMember(20)] public TimeSpan LastQueueTime { get; init; }
    [ProtoMember(30)] public TimeSpan FinishTime { get; init; }

    public override string ID => FightRuleId;

    /// <param name="offset">Since the phase began.</param>
    public EKnockoutFightStatus GetStatus(TimeSpan offset)
    {
        // A limit still belongs to the status before it: with limits of 5, 20 and 30 minutes,
        // exactly 5 is BeforeThePeriod, exactly 20 is QueueAble, and 31 is AfterThePeriod.
        if (offset <= StartTime) return EKnockoutFightStatus.BeforeThePeriod;
        if (offset <= LastQueueTime) return EKnockoutFightStatus.QueueAble;
        return offset <= FinishTime ? EKnockoutFightStatus.BattleFinishAble : EKnockoutFightStatus.AfterThePeriod;
    }
}

public sealed class KnockoutFightTimeExcelManager : ExcelManager<KnockoutFightTimeExcelManager, KnockoutFightTimeExcelEntity, string>;

public enum EKnockoutFightStatus
{
    BeforeThePeriod = -2,
    AfterThePeriod = -1,
    /// <summary>Players are brought together.</summary>
    QueueAble = 0,
    /// <summary>Running battles may still end.</summary>
    BattleFinishAble = 1,
}
