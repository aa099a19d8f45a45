using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How much a computer player likes to stop on a slot.</summary>
[ProtoContract]
public class AI_SlotWeightExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string slotWeightID { get; init; } = "";
    [ProtoMember(203)] public string slotType { get; init; } = "";
    [ProtoMember(204)] public float slotWeight { get; init; }

    public override int ID => id;
}
