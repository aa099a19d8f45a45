using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One thing that a chest holds.</summary>
[ProtoContract]
public class ChestRewardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int ChestKey { get; set; }
    /// <summary>Its position in the reveal order.</summary>
    [ProtoMember(25)] public int IndexInChest { get; set; }
    [ProtoMember(30)] public IntermediateRewardType TypeOfReward { get; set; }
    [ProtoMember(40)] public int NumberOfData { get; set; }
    /// <summary>The player chooses one of these cards.</summary>
    [ProtoMember(50)] public List<int> selectableCard { get; set; } = [];
    /// <summary>The card can be changed for these.</summary>
    [ProtoMember(60)] public List<int> changableCard { get; set; } = [];

    public override string ToString() => $"key={Key},chest={ChestKey},index={IndexInChest},type={TypeOfReward},quantity={NumberOfData}";
}
