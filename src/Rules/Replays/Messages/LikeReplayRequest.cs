/*
 * Request to set or clear a like on a replay. The flag defaults to false, so a like must be asked
 * for explicitly.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LikeReplayRequest : RequestBase
{
    [ProtoMember(10)] public int replayRecordKey;
    [ProtoMember(20)] public bool like;

    public LikeReplayRequest() { }

    public LikeReplayRequest(int replayRecordKey, bool like = false)
    {
        this.replayRecordKey = replayRecordKey;
        this.like = like;
    }

    public override int Code => (int)RelayOperationCode.LikeReplayOperation;
}
