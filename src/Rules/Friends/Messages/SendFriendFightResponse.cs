/*
 * Answers SendFriendFightRequest with a result code only; the invitation's room ID travels in
 * SendFriendFightEvent instead.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendFriendFightResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SendFriendFightResponse() { }

    public SendFriendFightResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SendFriendFightOperation;
}
