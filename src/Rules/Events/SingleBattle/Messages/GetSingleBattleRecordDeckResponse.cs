/*
 * Answers a GetSingleBattleRecordDeckRequest with a result code and the recorded cards.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSingleBattleRecordDeckResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode resultCode;
    [ProtoMember(10)] public List<BattleRecordCardDBEntity> cards = [];

    public GetSingleBattleRecordDeckResponse() { }

    public GetSingleBattleRecordDeckResponse(GameOPResultCode resultCode, List<BattleRecordCardDBEntity>? cards = null)
    {
        this.resultCode = resultCode;
        // A null or omitted list becomes an empty one, so a failed lookup can be read like an
        // empty deck.
        this.cards = cards ?? [];
    }

    public override int Code => (int)RelayOperationCode.GetSingleBattleRecordDeckOperation;
}
