/*
 * Asks for a member to be removed, named by player key; LeaveUnionRequest is a separate operation
 * with its own code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KickMemberRequest : RequestBase
{
    [ProtoMember(10)] public string? targetPlayerKey;

    public KickMemberRequest() { }

    public KickMemberRequest(string? targetPlayerKey) => this.targetPlayerKey = targetPlayerKey;

    public override int Code => (int)RelayOperationCode.KickMemberOperation;
}
