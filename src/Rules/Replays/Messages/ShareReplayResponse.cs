/*
 * Reply to ShareReplayRequest with the replay's key and share count. Both stay 0 when the caller
 * gives only a result.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShareReplayResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int recordKey;
    [ProtoMember(30)] public int shareCount;

    public ShareReplayResponse() { }

    public ShareReplayResponse(GameOPResultCode result, int recordKey = 0, int shareCount = 0)
    {
        Result = result;
        this.recordKey = recordKey;
        this.shareCount = shareCount;
    }

    public override int Code => (int)RelayOperationCode.ShareReplayOperation;
}
