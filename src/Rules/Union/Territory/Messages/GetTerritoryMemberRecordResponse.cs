/*
 * Answers the member record request in up to three forms: a list of rank data, a single player's
 * record, and records keyed by a string. Each is null unless the sender fills it, so a reader
 * tests the one it needs and does not infer it from the others.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryMemberRecordResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode result;
    [ProtoMember(2)] public List<TerritoryActivity_MemberRankData>? memberData;
    [ProtoMember(3)] public TerritoryPlayerRecord? playerRecord;
    [ProtoMember(4)] public Dictionary<string, TerritoryPlayerRecord>? memberPlayerRecord;

    public GetTerritoryMemberRecordResponse() { }

    public GetTerritoryMemberRecordResponse(
        GameOPResultCode result,
        List<TerritoryActivity_MemberRankData>? memberData = null,
        TerritoryPlayerRecord? playerRecord = null,
        Dictionary<string, TerritoryPlayerRecord>? memberPlayerRecord = null)
    {
        this.result = result;
        this.memberData = memberData;
        this.playerRecord = playerRecord;
        this.memberPlayerRecord = memberPlayerRecord;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryMemberRecordOperation;
}
