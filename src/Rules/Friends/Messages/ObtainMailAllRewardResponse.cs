/*
 * Answers ObtainMailAllRewardRequest with a result code and the rewards, split into direct rewards
 * and chests.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ObtainMailAllRewardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public List<FinalRewardData>? directRewards;
    [ProtoMember(40)] public List<ChestDBEntity>? chestRewards;

    public ObtainMailAllRewardResponse() { }

    /// <summary>
    /// Either list may be null independently of the other, and an empty one arrives as null, so
    /// readers must check both.
    /// </summary>
    public ObtainMailAllRewardResponse(GameOPResultCode result, List<FinalRewardData>? directRewards = null, List<ChestDBEntity>? chestRewards = null)
    {
        Result = result;
        this.directRewards = directRewards;
        this.chestRewards = chestRewards;
    }

    public override int Code => (int)RelayOperationCode.ObtainMailAllRewardOperation;
}
