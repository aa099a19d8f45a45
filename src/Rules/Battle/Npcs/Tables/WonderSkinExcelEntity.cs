/*
 * Holds one skin of a wonder type, keyed by its own id, with the flags that steer how it is
 * offered. WonderSkinExcelManager groups these rows by wonderType and reads the flags to pick the
 * default skin and the skins to list.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A skin of a wonder type.</summary>
[ProtoContract]
public class WonderSkinExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string id { get; init; } = "";
    [ProtoMember(20)] public EWonderType wonderType { get; init; }
    [ProtoMember(25)] public string prefabName { get; init; } = "";
    [ProtoMember(30)] public bool isDefaultSkin { get; init; }
    [ProtoMember(40)] public bool enable { get; init; }
    /// <summary>
    /// Counts in GetAllWonderOfCertainType only together with enable; a disabled skin stays out of
    /// that list.
    /// </summary>
    [ProtoMember(50)] public bool showIfNotHave { get; init; }
    [ProtoMember(60)] public string iconImage { get; init; } = "";
    [ProtoMember(110)] public EUnlockSkinPlaceType unlockPlace { get; init; }
    [ProtoMember(120)] public string shopExcelGroupID { get; init; } = "";

    public override string ID => id;

    public string skinName => Localizer.GetLocalization("WonderSkinName", id);
}

public enum EUnlockSkinPlaceType
{
    None,
    Shop,
    MailBox,
}
