using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>For trying out how records are stored.</summary>
[ProtoContract]
public class SamplePlayerDBEntity
{
    [ProtoMember(10)] public string accountName { get; set; } = "";
}
