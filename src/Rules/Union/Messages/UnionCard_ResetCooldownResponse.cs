/*
 * Answers the cooldown reset with a result code, plus the asking record and the rewards to apply
 * where the sender has them. The code alone makes a complete message, because the other two
 * arguments default to null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_ResetCooldownResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public UnionAskingCardDBEntity? record;
    [ProtoMember(30)] public FinalRewardData? rewardDataToApply;

    public UnionCard_ResetCooldownResponse() { }

    public UnionCard_ResetCooldownResponse(GameOPResultCode resultCode, UnionAskingCardDBEntity? record = null, FinalRewardData? rewardDataToApply = null)
    {
        this.resultCode = resultCode;
        this.record = record;
        this.rewardDataToApply = rewardDataToApply;
    }

    public override int Code => (int)RelayOperationCode.UnionCard_ResetCooldownOperation;
}
