/*
 * Answers UnionCard_AskCardRequest with a result, the asking record and a record for the card's
 * rarity.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_AskCardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public UnionAskingCardDBEntity? record;
    [ProtoMember(30)] public UnionCardRarityRequestedDBEntity? askRarityRecord;

    public UnionCard_AskCardResponse() { }

    /// <summary>
    /// The records default to null independently, so a caller can send a bare result code or leave
    /// out just the rarity record.
    /// </summary>
    public UnionCard_AskCardResponse(
        GameOPResultCode resultCode,
        UnionAskingCardDBEntity? record = null,
        UnionCardRarityRequestedDBEntity? askRarityRecord = null)
    {
        this.resultCode = resultCode;
        this.record = record;
        this.askRarityRecord = askRarityRecord;
    }

    public override int Code => (int)RelayOperationCode.UnionCard_AskCardOpearation;
}
