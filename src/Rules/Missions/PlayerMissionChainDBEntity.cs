using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's progress on a reward chain.</summary>
[ProtoContract]
public class PlayerMissionChainDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public EMissionChainType MissionChain_type { get; set; }
    [ProtoMember(40)] public int NowProgress { get; set; }
    /// <summary>Also the number of steps whose reward was taken.</summary>
    [ProtoMember(50)] public int NextReceiveProgressIndex { get; set; }
    [ProtoMember(60)] public DateTime lastUpdateTime { get; set; }
}
