/*
 * Returns the chest's content as it is before the player's choices, which follow in
 * FinishOpenChestRequest. rewardData is null when only a result is passed.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class OpenChestResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ChestEssentialRewardData? rewardData;

    public OpenChestResponse() { }

    public OpenChestResponse(GameOPResultCode result, ChestEssentialRewardData? rewardData = null)
    {
        Result = result;
        this.rewardData = rewardData;
    }

    public override int Code => (int)RelayOperationCode.OpenChestOperation;
}
