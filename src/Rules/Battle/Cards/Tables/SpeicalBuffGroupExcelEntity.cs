using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>One starting buff of a group, with its weight in the draw.</summary>
[ProtoContract]
public class SpeicalBuffGroupExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string groupId { get; init; } = "";
    [ProtoMember(203)] public string buffId { get; init; } = "";
    [ProtoMember(204)] public int chance { get; init; }

    public override int ID => id;
}
