/*
 * One row says how a card is used under one newbieId.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Where a beginners' computer player uses a card.</summary>
[ProtoContract]
public class AI_NewbieUseCardExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string newbieId { get; init; } = "";
    [ProtoMember(202)] public int cardId { get; init; }
    [ProtoMember(203)] public EPuzzleAIUseCardType useCardType { get; init; }
    [ProtoMember(204)] public string useCardParam { get; init; } = "";

    /// <summary>
    /// Joins both parts, as the same card can appear under several newbieIds.
    /// </summary>
    public override string ID => $"{newbieId}_{cardId}";
}
