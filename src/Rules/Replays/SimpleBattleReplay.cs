/*
 * List entry for a stored battle: header, players and cards, plus marks such as watched and liked,
 * but no actions to play. GetFakeDeck joins cards to a player by the row key that the store
 * assigns, not by seat, so it relies on rows that have their keys.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A stored battle, as lists show it.</summary>
[ProtoContract]
public class SimpleBattleReplay
{
    [ProtoMember(10, IsRequired = true)] public BattleRecordDBEntity recordBase { get; set; } = new();
    [ProtoMember(20)] public SortedDictionary<int, BattleRecordPlayerDBEntity> players { get; set; } = [];
    [ProtoMember(30)] public List<BattleRecordCardDBEntity> cards { get; set; } = [];
    [ProtoMember(40)] public bool watched { get; set; }
    [ProtoMember(50)] public bool liked { get; set; }
    [ProtoMember(60)] public EReplayListType replayType { get; set; }

    /// <summary>
    /// Strictly more: 1000 views are not enough, 1001 are.
    /// </summary>
    public bool isHot => recordBase.views > 1000;

    /// <returns><c>null</c> if the player didn't take part.</returns>
    public DeckDBEntity? GetFakeDeck(string playerKey) => players.Values.LastOrDefault(player => player.playerAccountId == playerKey) is { } row
        ? BattleRecordCardDBEntity.MakeDeck(row.characterCardId, cards.Where(card => card.recordPlayerKey == row.key))
        : null;
}

/// <summary>
/// These numbers travel in serialised messages, so existing values must not be renumbered.
/// </summary>
public enum EReplayListType
{
    None = 0,
    Self = 1,
    Top = 2,
    Knockout = 3,
}
