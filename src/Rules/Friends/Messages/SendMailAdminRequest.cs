/*
 * Submits one SendMailData for the admin mail operation, which SendMailAdminResponse answers under
 * the same code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendMailAdminRequest : RequestBase
{
    [ProtoMember(20)] public SendMailData? MailData;

    public SendMailAdminRequest() { }

    public SendMailAdminRequest(SendMailData? mailData) => MailData = mailData;

    public override int Code => (int)RelayOperationCode.SendMailAdminOperation;
}
