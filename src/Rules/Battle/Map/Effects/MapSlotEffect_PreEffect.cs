using ProtoBuf;

namespace ZarnGame;

/// <summary>Holds the place of an effect that is drawn when the map is loaded.</summary>
[ProtoContract]
public class MapSlotEffect_PreEffect : MapSlotEffectBase
{
    /// <summary>The group of effects from which the slot's is drawn.</summary>
    [ProtoMember(1001)] public string mainGroupName = "";
    /// <summary>Slots of the same sub-group get the same effect; one without sub-group gets its own.</summary>
    [ProtoMember(1002)] public string subGroupName = "";

    public MapSlotEffectBase? realEffect;

    public override int getML_Id() => realEffect?.getML_Id() ?? 0;

    public override bool IsShowInMapPreview() => false;
}
