/*
 * Answers a GetSingleBattleBoardRewardRequest with a result code, the mainId and sequence
 * concerned, and the rewards and chests.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSingleBattleBoardRewardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public string? mainId;
    [ProtoMember(30)] public int sequence;
    [ProtoMember(110, IsRequired = true)] public FinalRewardData finalReward = new();
    /// <summary>
    /// Protobuf writes nothing for an empty list, so it is this initializer that gives the receiver
    /// an empty list instead of null. The second constructor keeps the same rule for a null
    /// argument.
    /// </summary>
    [ProtoMember(120)] public List<ChestDBEntity> chests = [];

    public GetSingleBattleBoardRewardResponse() { }

    public GetSingleBattleBoardRewardResponse(
        GameOPResultCode resultCode,
        string? mainId = null,
        int sequence = 0,
        FinalRewardData? finalReward = null,
        List<ChestDBEntity>? chests = null)
    {
        this.resultCode = resultCode;
        this.mainId = mainId;
        this.sequence = sequence;
        this.finalReward = finalReward ?? new();
        this.chests = chests ?? [];
    }

    public override int Code => (int)RelayOperationCode.GetSingleBattleBoardRewardOperation;
}
