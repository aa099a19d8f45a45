/*
 * Request for one stored battle in detail. The constructor demands only the record key; unless
 * told otherwise, needFullReplay is false, the single battle key 0 and the union data null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetReplayDetailRequest : RequestBase
{
    [ProtoMember(10)] public int replayRecordKey;
    [ProtoMember(20)] public bool needFullReplay;
    [ProtoMember(30)] public int singleBattleMainKey;
    [ProtoMember(40)] public UnionReplayRequestData? unionReplayData;

    /// <summary>
    /// Gives the serialiser an empty object to fill when the message is read.
    /// </summary>
    public GetReplayDetailRequest() { }

    public GetReplayDetailRequest(int replayRecordKey, bool needFullReplay = false, int singleBattleMainKey = 0, UnionReplayRequestData? unionReplayData = null)
    {
        this.replayRecordKey = replayRecordKey;
        this.needFullReplay = needFullReplay;
        this.singleBattleMainKey = singleBattleMainKey;
        this.unionReplayData = unionReplayData;
    }

    public override int Code => (int)RelayOperationCode.GetReplayDetailOperation;
}
