/*
 * Carries a result code, a lottery round and a reward amount under its own event code. Without
 * further arguments the round is null and the amount 0.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateCurrentLotteryRewardEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    /// <summary>
    /// The tags identify the members in the data, so they must stay as they are.
    /// </summary>
    [ProtoMember(15)] public LotteryMainDBEntity? lotteryMain;
    [ProtoMember(20)] public int rewardAmount;

    public UpdateCurrentLotteryRewardEvent() { }

    public UpdateCurrentLotteryRewardEvent(GameOPResultCode resultCode, LotteryMainDBEntity? lotteryMain = null, int rewardAmount = 0)
    {
        this.resultCode = resultCode;
        this.lotteryMain = lotteryMain;
        this.rewardAmount = rewardAmount;
    }

    public override int Code => (int)RelayEventCode.UpdateCurrentLotteryRewardEvent;
}
