/*
 * Names one mail by its integer key for the read operation that ReadNewMailResponse answers.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReadNewMailRequest : RequestBase
{
    [ProtoMember(10)] public int MailKey;

    public ReadNewMailRequest() { }

    public ReadNewMailRequest(int mailKey) => MailKey = mailKey;

    public override int Code => (int)RelayOperationCode.ReadNewMailOperation;
}
