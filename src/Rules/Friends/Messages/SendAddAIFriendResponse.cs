/*
 * Answers SendAddAIFriendRequest with a result code only, so no friend data comes back with it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendAddAIFriendResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SendAddAIFriendResponse() { }

    public SendAddAIFriendResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SendAddAIFriendOperation;
}
