using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>The running number that new players' keys are made from.</summary>
[ProtoContract]
public class PlayerKeySerialNumberDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(5)] public LoginType LoginMethod { get; set; }
    [ProtoMember(10)] public int NowMaxNumber { get; set; }
}
