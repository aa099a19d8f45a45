/*
 * Asks for the deck of a recorded fight by the number that SingleBattle_LeaderBoardItem holds as
 * battleRecordPlayerKey.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSingleBattleRecordDeckRequest : RequestBase
{
    [ProtoMember(10)] public int recordPlayerKey;

    public GetSingleBattleRecordDeckRequest() { }

    public GetSingleBattleRecordDeckRequest(int recordPlayerKey) => this.recordPlayerKey = recordPlayerKey;

    public override int Code => (int)RelayOperationCode.GetSingleBattleRecordDeckOperation;
}
