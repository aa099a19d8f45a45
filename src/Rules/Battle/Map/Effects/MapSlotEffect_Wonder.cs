using ProtoBuf;

namespace ZarnGame;

/// <summary>A slot that belongs to the wonder with that map object index.</summary>
[ProtoContract]
public class MapSlotEffect_Wonder : MapSlotEffectBase
{
    [ProtoMember(1001)] public int linkWonderId;
}
