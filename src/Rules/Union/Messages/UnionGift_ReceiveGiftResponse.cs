/*
 * Answers the gift request with a result code and, on demand of the sender, the final rewards and
 * a list of chests. Both default to null, and a null list has to be handled apart from an empty
 * one.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionGift_ReceiveGiftResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public FinalRewardData? finalRewards;
    [ProtoMember(30)] public List<ChestDBEntity>? outChests;

    public UnionGift_ReceiveGiftResponse() { }

    public UnionGift_ReceiveGiftResponse(GameOPResultCode resultCode, FinalRewardData? finalRewards = null, List<ChestDBEntity>? outChests = null)
    {
        this.resultCode = resultCode;
        this.finalRewards = finalRewards;
        this.outChests = outChests;
    }

    public override int Code => (int)RelayOperationCode.UnionGift_ReceiveGiftOperation;
}
