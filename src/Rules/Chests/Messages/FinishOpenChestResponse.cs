/*
 * Carries the result of finishing a chest and the final rewards, which are null unless passed.
 * chestType, chestArena and chestKey have no ProtoMember, so a receiver that needs them must set
 * them itself.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishOpenChestResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public FinalRewardData? rewardData;

    // Not sent.
    public string chestType = "";
    public int chestArena;
    public int chestKey;

    public FinishOpenChestResponse() { }

    public FinishOpenChestResponse(GameOPResultCode result, FinalRewardData? rewardData = null)
    {
        Result = result;
        this.rewardData = rewardData;
    }

    public override int Code => (int)RelayOperationCode.FinishOpenChestOperation;
}
