using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a won battle pays besides chests, up to a daily limit.</summary>
[ProtoContract]
public class BattleGainResourceExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string mainId { get; init; } = "";
    [ProtoMember(203)] public FinalRewardType RewardType { get; init; }
    [ProtoMember(204)] public int max_per_day { get; init; }

    public override int ID => id;
}
