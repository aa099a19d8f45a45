using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How far a player has got with an event's board rewards.</summary>
[ProtoContract]
public class SingleBattleLeaderboardRewardDBEntity
{
    [ProtoMember(10)] public string mainId { get; set; } = "";
    [ProtoMember(20)] public DateTime refreshTime { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public int currentSequence { get; set; }
}
