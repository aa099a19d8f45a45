/*
 * Asks to change the player's emojis, sent as strings under integer keys; the dictionary is null
 * unless set.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerEmojiRequest : RequestBase
{
    [ProtoMember(10)] public Dictionary<int, string>? emojiDic;

    public ChangePlayerEmojiRequest() { }

    public ChangePlayerEmojiRequest(Dictionary<int, string>? emojiDic) => this.emojiDic = emojiDic;

    public override int Code => (int)RelayOperationCode.ChangePlayerEmojiOperation;
}
