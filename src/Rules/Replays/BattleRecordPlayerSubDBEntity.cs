/*
 * Serialised row of extra facts about one seat, which GeneratePlayerSubs fills and files under
 * playerIndex. That index has no ProtoMember, so serialising the row drops it.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>More of a seat of a stored battle.</summary>
[ProtoContract]
public class BattleRecordPlayerSubDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int recordPlayerKey { get; set; }
    /// <summary>
    /// -1 if the battle setting has no entry for the seat.
    /// </summary>
    [ProtoMember(100)] public int ladderElo { get; set; }
    [ProtoMember(110)] public bool isSurrendered { get; set; }
    [ProtoMember(120)] public string aiClassName { get; set; } = "";
    [ProtoMember(130)] public EAICardUsageLimit cardUsageLimit { get; set; }
    public int playerIndex { get; set; }
}
