/*
 * Answers Test_SendSomeMailRequest with a result code and an optional mail.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_SendSomeMailResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public MailDBEntity? Mail;

    public Test_SendSomeMailResponse() { }

    public Test_SendSomeMailResponse(GameOPResultCode result, MailDBEntity? mail = null)
    {
        // The field is lowercase here, so without "this." the parameter would be assigned to
        // itself.
        this.result = result;
        Mail = mail;
    }

    public override int Code => (int)RelayOperationCode.Test_SendSomeMailOperation;
}
