using ProtoBuf;

namespace ZarnGame;

/// <summary>A line of a run's board together with its recorded battle.</summary>
[ProtoContract]
public class CompleteSingleBattleItem
{
    [ProtoMember(10)] public BattleRecordDBEntity? recordBase { get; set; }
    [ProtoMember(15)] public int rank { get; set; }
    [ProtoMember(20)] public SmallPlayerData? smallPlayerData { get; set; }
    [ProtoMember(30)] public long score { get; set; }
    [ProtoMember(40)] public List<BattleRecordCardDBEntity> cardDatas { get; set; } = [];
    [ProtoMember(50)] public int recordPlayerKey { get; set; }
}
