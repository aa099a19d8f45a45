/*
 * Keeps the inherited hooks that do nothing and hides from previews.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>An empty slot.</summary>
[ProtoContract]
public class MapSlotEffect_None : MapSlotEffectBase
{
    public override bool IsShowInMapPreview() => false;
}
