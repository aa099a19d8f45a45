/*
 * Answers SendMailAdminRequest with a result code only, matched to it by the shared operation
 * code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendMailAdminResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SendMailAdminResponse() { }

    public SendMailAdminResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SendMailAdminOperation;
}
