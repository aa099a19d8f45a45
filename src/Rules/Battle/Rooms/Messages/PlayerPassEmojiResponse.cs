/*
 * Answers a PlayerPassEmojiRequest with a result code and an optional emoji index, which is null
 * unless the sender sets it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerPassEmojiResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public string? emoji_index;

    public PlayerPassEmojiResponse() { }

    public PlayerPassEmojiResponse(GameOPResultCode result, string? emojiIndex = null)
    {
        Result = result;
        emoji_index = emojiIndex;
    }

    public override int Code => (int)RelayOperationCode.PassEmojiOperation;
}
