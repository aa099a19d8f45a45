using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A stage of a union's boss fight.</summary>
[ProtoContract]
public class UnionBossFightStageDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(20)] public int ShopActivityKey { get; set; }
    [ProtoMember(30)] public string stageExcelID { get; set; } = "";
    [ProtoMember(40)] public bool useExcelDefaultBuff { get; set; }
    [ProtoMember(50)] public bool useGuildOwnedBuff { get; set; }
    [ProtoMember(70)] public List<SingleBattleStartingBuffDBEntity> startBuffs { get; set; } = [];
}
