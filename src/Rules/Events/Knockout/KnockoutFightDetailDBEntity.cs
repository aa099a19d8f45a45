/*
 * Stores the outcome of a single game, tied to its match by fightKey and to its recorded battle by
 * battleRecordKey.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One game of a match.</summary>
[ProtoContract]
public class KnockoutFightDetailDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int fightKey { get; set; }
    [ProtoMember(25)] public int sequence { get; set; }
    /// <summary>
    /// Shares the enum of the whole match, so a single game can also end as Tie.
    /// </summary>
    [ProtoMember(30)] public EKnockoutGameStatus status { get; set; }
    [ProtoMember(40)] public int battleRecordKey { get; set; }
    [ProtoMember(50)] public DateTime finishTime { get; set; }

    public override string ToString() => $"key={key}, fightKey={fightKey}, sequence={sequence}, status={status}, battleRecordKey={battleRecordKey}";
}
