/*
 * Ties a player's key and a place index to an emoji id.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>An emoji on one of the places that battles offer.</summary>
[ProtoContract]
public class UsingEmojiDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int emojiIndex { get; set; }
    [ProtoMember(40)] public string EmojiID { get; set; } = "";

    /// <summary>
    /// Protobuf creates the object through this constructor before it sets the members, so keep it.
    /// </summary>
    public UsingEmojiDBEntity() { }

    public UsingEmojiDBEntity(string playerKey, int index, string emojiId) => (PlayerKey, emojiIndex, EmojiID) = (playerKey, index, emojiId);
}
