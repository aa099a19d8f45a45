/*
 * Answers the card-receiving request with a result code and, where the sender supplies them, the
 * asking record and a single reward. Both default to null, so a reader tests them before use.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_ReceiveCardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public UnionAskingCardDBEntity? record;
    [ProtoMember(30)] public SingleFinalRewardData? reward;

    public UnionCard_ReceiveCardResponse() { }

    public UnionCard_ReceiveCardResponse(GameOPResultCode result, UnionAskingCardDBEntity? record = null, SingleFinalRewardData? reward = null)
    {
        Result = result;
        this.record = record;
        this.reward = reward;
    }

    public override int Code => (int)RelayOperationCode.UnionCard_ReceiveCardOperation;
}
