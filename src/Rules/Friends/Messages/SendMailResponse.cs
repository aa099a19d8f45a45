/*
 * Answers SendMailRequest with one result code for the whole list of receivers, not one per
 * receiver.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendMailResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SendMailResponse() { }

    public SendMailResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SendMailOperation;
}
