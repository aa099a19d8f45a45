/*
 * Answers UserSendMailToAdminRequest with a result code only, matched to it by the shared
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UserSendMailToAdminResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public UserSendMailToAdminResponse() { }

    public UserSendMailToAdminResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.UserSendMailToAdminOperation;
}
