/*
 * Answers a DeleteFriendRequest with a result code only, so the sender must remember which friend
 * it named.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeleteFriendResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public DeleteFriendResponse() { }

    public DeleteFriendResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.DeleteFriendOperation;
}
