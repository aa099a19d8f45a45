/*
 * Carries a result code and a list of lottery chat entries, null if left out. Its event code is
 * UpdateChatInLotteryEvent, whose word order differs from the class name.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateLotteryChatEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public List<LotteryChatDBEntity>? singleChat;

    public UpdateLotteryChatEvent() { }

    public UpdateLotteryChatEvent(GameOPResultCode resultCode, List<LotteryChatDBEntity>? singleChat = null)
    {
        this.resultCode = resultCode;
        this.singleChat = singleChat;
    }

    public override int Code => (int)RelayEventCode.UpdateChatInLotteryEvent;
}
