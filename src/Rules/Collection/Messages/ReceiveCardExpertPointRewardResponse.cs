/*
 * Answers a claim for a card's use reward with the result, the reward data and chest records, both
 * null when only a result is passed.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveCardExpertPointRewardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public FinalRewardData? finalRewardData;
    [ProtoMember(30)] public List<ChestDBEntity>? chestRewards;

    /// <summary>
    /// protobuf-net creates the message through this constructor and then fills the fields.
    /// </summary>
    public ReceiveCardExpertPointRewardResponse() { }

    public ReceiveCardExpertPointRewardResponse(GameOPResultCode result, FinalRewardData? finalRewardData = null, List<ChestDBEntity>? chestRewards = null)
    {
        Result = result;
        this.finalRewardData = finalRewardData;
        this.chestRewards = chestRewards;
    }

    public override int Code => (int)RelayOperationCode.ReceiveCardExpertPointRewardOperation;
}
