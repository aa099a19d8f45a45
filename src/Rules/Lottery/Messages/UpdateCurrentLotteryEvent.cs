/*
 * Carries a result code and a lottery round to the receiver under its own event code. The round is
 * null when the sender gives only a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateCurrentLotteryEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public LotteryMainDBEntity? lottery;

    public UpdateCurrentLotteryEvent() { }

    public UpdateCurrentLotteryEvent(GameOPResultCode resultCode, LotteryMainDBEntity? lottery = null)
    {
        this.resultCode = resultCode;
        this.lottery = lottery;
    }

    public override int Code => (int)RelayEventCode.UpdateCurrentLotteryEvent;
}
