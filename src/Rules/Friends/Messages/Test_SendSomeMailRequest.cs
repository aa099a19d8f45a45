/*
 * Starts the test operation for sending mail, with an integer type that the caller chooses and
 * Test_SendSomeMailResponse's operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_SendSomeMailRequest : RequestBase
{
    [ProtoMember(10)] public int revertType;

    public Test_SendSomeMailRequest() { }

    public Test_SendSomeMailRequest(int revertType) => this.revertType = revertType;

    public override int Code => (int)RelayOperationCode.Test_SendSomeMailOperation;
}
