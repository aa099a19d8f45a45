/*
 * Answers SendAddFriendRequest with a result code only, under the operation code that both share.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendAddFriendResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SendAddFriendResponse() { }

    public SendAddFriendResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SendAddFriendOperation;
}
