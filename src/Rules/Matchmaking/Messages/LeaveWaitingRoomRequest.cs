/*
 * Asks to leave the waiting room under the operation code of LeaveWaitingRoomResponse; its one
 * member is a plain number.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LeaveWaitingRoomRequest : RequestBase
{
    [ProtoMember(10)] public int dummy;

    public LeaveWaitingRoomRequest() { }

    public LeaveWaitingRoomRequest(int dummy) => this.dummy = dummy;

    public override int Code => (int)RelayOperationCode.LeaveWaitingRoomOperation;
}
