/*
 * Answers DonateCardRequest with a result and the rewards. The list is null if omitted, and an
 * empty one also arrives as null, since protobuf writes nothing for it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DonateCardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<SingleFinalRewardData>? rewards;

    public DonateCardResponse() { }

    public DonateCardResponse(GameOPResultCode result, List<SingleFinalRewardData>? rewards = null)
    {
        Result = result;
        this.rewards = rewards;
    }

    public override int Code => (int)RelayOperationCode.DonateCardOperation;
}
