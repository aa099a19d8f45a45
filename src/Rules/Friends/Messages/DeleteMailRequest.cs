/*
 * Asks to delete the mail with the given key, which is 0 unless set.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeleteMailRequest : RequestBase
{
    [ProtoMember(10)] public int MailKey;

    public DeleteMailRequest() { }

    public DeleteMailRequest(int mailKey) => MailKey = mailKey;

    public override int Code => (int)RelayOperationCode.DeleteMailOperation;
}
