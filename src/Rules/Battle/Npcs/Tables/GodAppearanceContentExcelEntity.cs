/*
 * Table row that ties one god type and its card to a set by mainId.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>One god of a set in <see cref="GodAppearanceMainExcelEntity"/>.</summary>
[ProtoContract]
public class GodAppearanceContentExcelEntity : DataWithID<string>
{
    /// <summary>
    /// The ProtoMember numbers identify the fields in the serialized data, so they must stay as
    /// they are.
    /// </summary>
    [ProtoMember(201)] public int mainId { get; init; }
    [ProtoMember(202)] public int index { get; init; }
    [ProtoMember(203)] public EGodType godType { get; init; }
    [ProtoMember(204)] public int cardId { get; init; }

    public override string ID => $"{mainId}_{index}";
}
