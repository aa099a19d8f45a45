/*
 * Answers a CancelFriendFightRequest with a result code, under the same operation code as the
 * request, and nothing more.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelFriendFightResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public CancelFriendFightResponse() { }

    public CancelFriendFightResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.CancelFriendFightOperation;
}
