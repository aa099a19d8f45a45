/*
 * Asks to cancel a friend fight; Code tells it from other requests, and dummy may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelFriendFightRequest : RequestBase
{
    [ProtoMember(10)] public string? dummy;

    public CancelFriendFightRequest() { }

    public CancelFriendFightRequest(string? dummy) => this.dummy = dummy;

    public override int Code => (int)RelayOperationCode.CancelFriendFightOperation;
}
