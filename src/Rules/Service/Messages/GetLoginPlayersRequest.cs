/*
 * Asks how many players are logged in; the answer is a count, not a list of keys.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLoginPlayersRequest : RequestBase
{
    [ProtoMember(10)] public int dummy;

    public GetLoginPlayersRequest() { }

    public GetLoginPlayersRequest(int dummy) => this.dummy = dummy;

    public override int Code => (int)RelayOperationCode.GetLoginPlayersOperation;
}
