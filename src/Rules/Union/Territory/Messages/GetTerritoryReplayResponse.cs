/*
 * Carries the outcome of a territory replay query, as a result code with optional replays and
 * scores, under the operation code that Code returns.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryReplayResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode result;
    /// <summary>
    /// Protobuf writes nothing for an empty list, so a reader gets null both for no list and for an
    /// empty one.
    /// </summary>
    [ProtoMember(2)] public List<SimpleBattleReplay>? replayData;
    [ProtoMember(3)] public SortedDictionary<int, long[]>? replayPlayerScore;

    /// <summary>
    /// protobuf-net creates the object through this constructor and then fills in the members.
    /// </summary>
    public GetTerritoryReplayResponse() { }

    public GetTerritoryReplayResponse(
        GameOPResultCode result,
        List<SimpleBattleReplay>? replayData = null,
        SortedDictionary<int, long[]>? replayPlayerScore = null)
    {
        this.result = result;
        this.replayData = replayData;
        this.replayPlayerScore = replayPlayerScore;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryReplayOperation;
}
