/*
 * Carries an int that selects the kind of revert, under the code that Test_RevertToStartResponse
 * shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_RevertToStartRequest : RequestBase
{
    [ProtoMember(10)] public int revertType;

    public Test_RevertToStartRequest() { }

    public Test_RevertToStartRequest(int revertType) => this.revertType = revertType;

    public override int Code => (int)RelayOperationCode.Test_RevertToStartOperation;
}
