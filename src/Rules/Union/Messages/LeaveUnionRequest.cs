/*
 * Asks to leave the union; the player key is nullable and unset in a message built without
 * arguments.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LeaveUnionRequest : RequestBase
{
    [ProtoMember(10)] public string? playerKey;

    public LeaveUnionRequest() { }

    public LeaveUnionRequest(string? playerKey) => this.playerKey = playerKey;

    public override int Code => (int)RelayOperationCode.LeaveUnionOperation;
}
