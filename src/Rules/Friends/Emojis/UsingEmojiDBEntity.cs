/*
 * Records which emoji a player has put at which index of the loadout.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>An emoji in one slot of the player's battle loadout.</summary>
[ProtoContract]
public class UsingEmojiDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int emojiIndex { get; set; }
    [ProtoMember(40)] public string EmojiID { get; set; } = "";

    /// <summary>
    /// Protobuf needs a constructor without parameters to build the object, and C# no longer
    /// supplies one once the constructor below exists.
    /// </summary>
    public UsingEmojiDBEntity() { }

    public UsingEmojiDBEntity(string playerKey, int index, string emojiId) => (PlayerKey, emojiIndex, EmojiID) = (playerKey, index, emojiId);
}
