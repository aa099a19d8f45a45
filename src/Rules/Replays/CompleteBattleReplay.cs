using ProtoBuf;

namespace ZarnGame;

/// <summary>A stored battle with everything needed to play it again.</summary>
[ProtoContract]
public partial class CompleteBattleReplay
{
    [ProtoMember(10, IsRequired = true)] public BattleRecordDBEntity recordBase { get; set; } = new();
    [ProtoMember(20)] public SortedDictionary<int, BattleRecordPlayerDBEntity> players { get; set; } = [];
    [ProtoMember(30)] public List<BattleRecordCardDBEntity> cardDatas { get; set; } = [];
    [ProtoMember(40)] public SortedDictionary<int, BattleRecordPIADBEntity> piaList { get; set; } = [];

    // Not sent: only the server fills these.
    public SortedDictionary<int, BattleRecordDaDBEntity> daList { get; set; } = [];
    public SortedDictionary<int, BattleRecordPlayerSubDBEntity> playerSubs { get; set; } = [];
    public SortedDictionary<int, List<BattleRecordAIThinkTimeDBEntity>> aiThinkTime { get; set; } = [];
}
