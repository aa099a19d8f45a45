/*
 * Passes on a client's acknowledgement, for which the room's battle may be waiting.
 */
namespace ZarnGame.Server;

public sealed class SCAckHandler : SeatRequestHandler<SCAckRequest, SCAckResponse>
{
    protected override int RoomIdOf(SCAckRequest request) => request.roomId;

    protected override GameOPResultCode? Handle(SCAckRequest request, Reply reply, BattleRoom room, int seat)
    {
        // A client can send a number that EAckType doesn't define.
        if (!Enum.IsDefined(request.ackType)) return GameOPResultCode.BattlePIA_ErrorState;
        room.Acknowledge(seat, request.ackType);
        return GameOPResultCode.Success;
    }
}
