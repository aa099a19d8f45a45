using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A row of the developers' sample screen.</summary>
[ProtoContract]
public class SampleExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public int number { get; init; }

    public override string ID => id;
}
