using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The decision maker class for a given card usage limit.</summary>
[ProtoContract]
public class AI_ClassExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public EAICardUsageLimit limit { get; init; }
    [ProtoMember(203)] public string className { get; init; } = "";
    [ProtoMember(204)] public string stringParam { get; init; } = "";

    public override string ID => $"{id}_{limit}";
}
