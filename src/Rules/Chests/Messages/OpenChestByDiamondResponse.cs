/*
 * Returns the content of a chest opened for diamonds, or only a result. The constructor doesn't
 * take openedAt, so the sender has to set it afterwards; otherwise it holds the default DateTime.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class OpenChestByDiamondResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ChestEssentialRewardData? rewardData;
    /// <summary>When the server opened it, which decides the price.</summary>
    [ProtoMember(30)] public DateTime openedAt;

    public OpenChestByDiamondResponse() { }

    public OpenChestByDiamondResponse(GameOPResultCode result, ChestEssentialRewardData? rewardData = null)
    {
        Result = result;
        this.rewardData = rewardData;
    }

    public override int Code => (int)RelayOperationCode.OpenChestByDiamondOperation;
}
