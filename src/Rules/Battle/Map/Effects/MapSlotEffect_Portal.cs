using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_Portal : MapSlotEffectBase
{
    [ProtoMember(1002)] public int targetSlotX;
    [ProtoMember(1003)] public int targetSlotY;

    public override bool IsCardUsableOnSlot() => false;
}
