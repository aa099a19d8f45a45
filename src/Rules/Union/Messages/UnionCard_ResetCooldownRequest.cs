/*
 * Asks for a cooldown reset; the operation code alone says what is wanted, and dummy is the one
 * field declared here.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_ResetCooldownRequest : RequestBase
{
    [ProtoMember(10)] public int dummy;

    public UnionCard_ResetCooldownRequest() { }

    public UnionCard_ResetCooldownRequest(int dummy) => this.dummy = dummy;

    public override int Code => (int)RelayOperationCode.UnionCard_ResetCooldownOperation;
}
