using ProtoBuf;

namespace ZarnGame;

/// <summary>An empty slot with another face.</summary>
[ProtoContract]
public class MapSlotEffect_None2 : MapSlotEffectBase
{
    public override bool IsShowInMapPreview() => false;
}
