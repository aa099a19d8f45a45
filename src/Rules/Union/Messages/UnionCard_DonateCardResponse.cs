/*
 * Answers UnionCard_DonateCardRequest with a result, the rewards and the request. Either of the
 * last two is null if omitted, and an empty reward list also arrives as null, since protobuf
 * writes nothing for it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_DonateCardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public List<SingleFinalRewardData>? rewardList;
    [ProtoMember(30)] public UnionAskingCardDBEntity? askingCardEntity;

    public UnionCard_DonateCardResponse() { }

    public UnionCard_DonateCardResponse(
        GameOPResultCode resultCode,
        List<SingleFinalRewardData>? rewardList = null,
        UnionAskingCardDBEntity? askingCardEntity = null)
    {
        this.resultCode = resultCode;
        this.rewardList = rewardList;
        this.askingCardEntity = askingCardEntity;
    }

    public override int Code => (int)RelayOperationCode.UnionCard_DonateCardOperation;
}
