/*
 * Request to share a stored replay; the record key is all it carries besides the operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShareReplayRequest : RequestBase
{
    [ProtoMember(10)] public int replayRecordKey;

    public ShareReplayRequest() { }

    public ShareReplayRequest(int replayRecordKey) => this.replayRecordKey = replayRecordKey;

    public override int Code => (int)RelayOperationCode.ShareReplayOperation;
}
