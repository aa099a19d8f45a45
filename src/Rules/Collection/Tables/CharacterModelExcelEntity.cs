/*
 * Holds one skin as a table row, keyed by its own string ID and tied to its character by
 * charCardID.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A skin of a character.</summary>
[ProtoContract]
public class CharacterModelExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string CharModelID { get; init; } = "";
    [ProtoMember(202)] public int charCardID { get; init; }
    [ProtoMember(203)] public string modelName { get; init; } = "";
    /// <summary>
    /// GetDefaultModelExcel takes the first of a character's rows with this flag and throws when
    /// none has it.
    /// </summary>
    [ProtoMember(204)] public bool IsDefaultModel { get; init; }
    [ProtoMember(205)] public bool Enable { get; init; }
    [ProtoMember(206)] public bool ShowIfNotHave { get; init; }
    [ProtoMember(207)] public bool Buyable { get; init; }
    [ProtoMember(208)] public bool Rewardable { get; init; }
    [ProtoMember(209)] public string smallTokenImageName { get; init; } = "";
    [ProtoMember(210)] public string wholeCharImageName { get; init; } = "";
    [ProtoMember(211)] public string vsIconName { get; init; } = "";
    [ProtoMember(212)] public string shopExcelGroupID { get; init; } = "";

    public override string ID => CharModelID;

    /// <summary>
    /// The name is looked up by CharModelID, not modelName, and follows the language of the current
    /// context.
    /// </summary>
    public string GetCharSkinName() => Localizer.GetLocalization("CharSkinName", CharModelID);
}
