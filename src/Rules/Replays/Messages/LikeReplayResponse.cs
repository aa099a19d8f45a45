/*
 * Reply to LikeReplayRequest with the replay's key, its like count and whether it is liked. When
 * only a result is given, the rest stays 0 and false.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LikeReplayResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int recordKey;
    [ProtoMember(30)] public int likeCount;
    [ProtoMember(40)] public bool liked;

    public LikeReplayResponse() { }

    public LikeReplayResponse(GameOPResultCode result, int recordKey = 0, int likeCount = 0, bool liked = false)
    {
        Result = result;
        this.recordKey = recordKey;
        this.likeCount = likeCount;
        this.liked = liked;
    }

    public override int Code => (int)RelayOperationCode.LikeReplayOperation;
}
