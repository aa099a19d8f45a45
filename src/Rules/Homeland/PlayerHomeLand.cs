using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One layout of a player's homeland, as it is shown.</summary>
[ProtoContract]
public class PlayerHomeLand
{
    [ProtoMember(10)] public List<PlayerUsingDecoDBEntity> floors { get; set; } = [];
    [ProtoMember(20)] public List<PlayerUsingDecoDBEntity> facilities { get; set; } = [];
    [ProtoMember(30)] public List<PlayerUsingDecoDBEntity> terrains { get; set; } = [];
    [ProtoMember(40)] public string backgroundID { get; set; } = "";
    [ProtoMember(45)] public string decoName { get; set; } = "";
}
