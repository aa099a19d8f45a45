/*
 * Asks to cancel the new-message hint for the friend named by friendID, which is null unless set.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelNewMessageRedHintRequest : RequestBase
{
    [ProtoMember(10)] public string? friendID;

    public CancelNewMessageRedHintRequest() { }

    public CancelNewMessageRedHintRequest(string? friendID) => this.friendID = friendID;

    public override int Code => (int)RelayOperationCode.CancelNewMessageRedHintOperation;
}
