using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A country that the server doesn't serve.</summary>
[ProtoContract]
public class BanRegionDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string CountryName { get; set; } = "";
}
