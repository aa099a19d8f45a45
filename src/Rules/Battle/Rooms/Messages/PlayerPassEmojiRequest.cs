/*
 * Passes on an emoji, named by a string index; neither room nor player is given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerPassEmojiRequest : RequestBase
{
    [ProtoMember(10)] public string? emoji_index;

    public PlayerPassEmojiRequest() { }

    public PlayerPassEmojiRequest(string? emojiIndex) => emoji_index = emojiIndex;

    public override int Code => (int)RelayOperationCode.PassEmojiOperation;
}
