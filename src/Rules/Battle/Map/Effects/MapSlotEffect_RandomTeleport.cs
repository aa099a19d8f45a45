using ProtoBuf;

namespace ZarnGame;

/// <summary>Takes whoever stops there to some other slot.</summary>
[ProtoContract]
public class MapSlotEffect_RandomTeleport : MapSlotEffectBase
{
    public override bool IsCardUsableOnSlot() => false;
}
