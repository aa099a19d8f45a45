using ProtoBuf;

namespace ZarnGame;

/// <summary>A slot that belongs to the wonder with that map object index.</summary>
[ProtoContract]
[ProtoInclude(10001, typeof(MapSlotEffect_WonderMulti))]
public class MapSlotEffect_Wonder : MapSlotEffectBase
{
    [ProtoMember(1001)] public int linkWonderId;
}
