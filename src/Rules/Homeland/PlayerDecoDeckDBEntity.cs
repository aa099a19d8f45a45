/*
 * Stores a layout's name, background and placements, serialized by member number, so a number must
 * stay with its member.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A layout of a player's homeland.</summary>
[ProtoContract]
public class PlayerDecoDeckDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(21)] public int DeckIndex { get; set; }
    [ProtoMember(25)] public string DecoDeckName { get; set; } = "";
    [ProtoMember(40)] public string DeckBackgroundID { get; set; } = "";
    /// <summary>
    /// The player's playerNowUsingDecos list refers to these same objects, so renumbering there
    /// shows here.
    /// </summary>
    [ProtoMember(50)] public List<PlayerUsingDecoDBEntity> DecosInDeck { get; set; } = [];
}
