using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An item of a group from which slots draw.</summary>
[ProtoContract]
public class ShopGroupExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string groupId { get; init; } = "";
    [ProtoMember(10)] public string itemId { get; init; } = "";
    [ProtoMember(20)] public int chance { get; init; }

    public override string ID => $"{groupId}_{itemId}";
}
