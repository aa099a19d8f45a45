/*
 * Serialised row that joins a player key to a battle record key and keeps the time of the viewing.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player has watched a stored battle.</summary>
[ProtoContract]
public class BattleRecordViewsDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int recordKey { get; set; }
    [ProtoMember(40)] public DateTime viewTime { get; set; }
}
