/*
 * Table rows, keyed by their own string id, that give a card with its level, a count and turn
 * bounds; the manager adds no lookup to the inherited ones.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A card that a scripted computer player gets from slots.</summary>
[ProtoContract]
public class AI_SlotDeckExcelEntity : DataWithID<string>
{
    /// <summary>
    /// Serialized data identifies values by these field numbers, so a property can be renamed but
    /// must keep its number.
    /// </summary>
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public int cardId { get; init; }
    [ProtoMember(203)] public int cardLv { get; init; }
    [ProtoMember(204)] public int count { get; init; }
    [ProtoMember(205)] public int startUsingCardTurn { get; init; }
    [ProtoMember(206)] public int endUsingCardTurn { get; init; }
    [ProtoMember(207)] public int remainMiniCountForPlayer { get; init; }

    public override string ID => id;
}

public sealed class AI_SlotDeckExcelManager : ExcelManager<AI_SlotDeckExcelManager, AI_SlotDeckExcelEntity, string>;
