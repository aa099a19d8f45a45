/*
 * Reports an emoji together with the index of the player it belongs to. The request has no such
 * index, so the sender of this event must fill it in.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerPassEmojiEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public int playerIndex;
    [ProtoMember(30)] public string? emoji_index;

    public PlayerPassEmojiEvent() { }

    public PlayerPassEmojiEvent(GameOPResultCode resultCode, int playerIndex = 0, string? emojiIndex = null)
    {
        this.resultCode = resultCode;
        this.playerIndex = playerIndex;
        emoji_index = emojiIndex;
    }

    public override int Code => (int)RelayEventCode.PassEmoji;
}
