/*
 * Answers a ChangePlayerEmojiRequest with a result and, optionally, the emojis in use under
 * integer keys. A response built from a result alone leaves the dictionary null, not empty.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerEmojiResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<int, UsingEmojiDBEntity>? usingEmoji;

    public ChangePlayerEmojiResponse() { }

    public ChangePlayerEmojiResponse(GameOPResultCode result, Dictionary<int, UsingEmojiDBEntity>? usingEmoji = null)
    {
        Result = result;
        this.usingEmoji = usingEmoji;
    }

    public override int Code => (int)RelayOperationCode.ChangePlayerEmojiOperation;
}
