using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One occurrence of the fair-fight event.</summary>
[ProtoContract]
public class PvPFairFightEventMainDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int singleBattleId { get; set; }
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30)] public DateTime finishBattleTime { get; set; }
    [ProtoMember(35)] public DateTime finishEventTime { get; set; }
    /// <summary>-1 for none.</summary>
    [ProtoMember(50)] public int thisRoundSpecificCharID { get; set; }
}
