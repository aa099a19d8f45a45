/*
 * Describes an icon as a bottom and a top layer, each with a type and a string parameter, in rows
 * found by id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The two layers of a buff's icon.</summary>
[ProtoContract]
public class BuffIconExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public EBuffIconType botIconType { get; init; }
    [ProtoMember(203)] public EBuffIconType topIconType { get; init; }
    [ProtoMember(204)] public string botIconStringParam { get; init; } = "";
    [ProtoMember(205)] public string topIconStringParam { get; init; } = "";

    public override string ID => id;
}

public sealed class BuffIconExcelManager : ExcelManager<BuffIconExcelManager, BuffIconExcelEntity, string>;

/// <summary>
/// Serialized rows hold the number, not the name: a member put in before CardImage would change the
/// meaning of stored 2s.
/// </summary>
public enum EBuffIconType
{
    None,
    ConstImage,
    CardImage,
    DiceControl,
}
