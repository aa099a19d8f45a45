/*
 * Answers ReceiveAccumulatePayRewardRequest with a result code and the rewards in two parts,
 * direct ones and chests. Both parts are null unless given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveAccumulatePayRewardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public FinalRewardData? directRewards;
    /// <summary>
    /// Protobuf writes nothing for an empty list, so one arrives as null and readers have to treat
    /// both alike.
    /// </summary>
    [ProtoMember(30)] public List<ChestDBEntity>? chestRewards;

    public ReceiveAccumulatePayRewardResponse() { }

    public ReceiveAccumulatePayRewardResponse(GameOPResultCode result, FinalRewardData? directRewards = null, List<ChestDBEntity>? chestRewards = null)
    {
        Result = result;
        this.directRewards = directRewards;
        this.chestRewards = chestRewards;
    }

    public override int Code => (int)RelayOperationCode.ReceiveAccumulatePayRewardOperation;
}
