using System.ComponentModel;
using ProtoBuf;

namespace ZarnGame;

/// <summary>What a fight of the scored event has changed for its player.</summary>
[ProtoContract]
public class UpdateSingleBattleData
{
    [ProtoMember(1), DefaultValue(-1)] public int mainKey { get; set; } = -1;
    [ProtoMember(5)] public SingleBattleFightDBEntity? pastBestFight { get; set; }
    [ProtoMember(10)] public SingleBattleFightDBEntity? singleFight { get; set; }
    /// <summary>The highest reward step before; -1 for none.</summary>
    [ProtoMember(15), DefaultValue(-1)] public int pastRewardIndex { get; set; } = -1;
    [ProtoMember(20), DefaultValue(-1)] public int maxRewardIndex { get; set; } = -1;
    [ProtoMember(30)] public SingleBattleMainDBEntity? singleBattleMainDB { get; set; }
    /// <summary>The player's fights in the run.</summary>
    [ProtoMember(40)] public int participateTime { get; set; }
}
