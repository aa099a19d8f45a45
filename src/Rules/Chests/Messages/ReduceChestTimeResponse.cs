/*
 * Returns the result of cutting a countdown. It has room for the chest's content because a cut
 * that covers all the time left opens the chest at once.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReduceChestTimeResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public ChestEssentialRewardData? rewardData;

    public ReduceChestTimeResponse() { }

    public ReduceChestTimeResponse(GameOPResultCode result, ChestEssentialRewardData? rewardData = null)
    {
        this.result = result;
        this.rewardData = rewardData;
    }

    public override int Code => (int)RelayOperationCode.ReduceChestTimeOperation;
}
