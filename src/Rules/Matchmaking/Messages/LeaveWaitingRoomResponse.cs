/*
 * Answers a LeaveWaitingRoomRequest with a result code, under the same operation code so that the
 * two belong together.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LeaveWaitingRoomResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public LeaveWaitingRoomResponse() { }

    public LeaveWaitingRoomResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.LeaveWaitingRoomOperation;
}
