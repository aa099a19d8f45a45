/*
 * Turns a request to concede, or to take that back, into a battle input that enters the room as
 * other inputs do.
 */
namespace ZarnGame.Server;

public sealed class PlayerConcedeHandler : SeatRequestHandler<PlayerConcedeRequest, PlayerConcedeResponse>
{
    protected override int RoomIdOf(PlayerConcedeRequest request) => request.roomId;

    protected override GameOPResultCode? Handle(PlayerConcedeRequest request, Reply reply, BattleRoom room, int seat)
    {
        if (request.concedeInputData is not { } data) return GameOPResultCode.BattlePIA_CannotControlCharacter;
        // None withdraws the wish; every other status counts as wanting to concede.
        var action = data.concedeStatus == EConcedeStatus.None ? EConcedeAction.CancelConcede : EConcedeAction.WantToConcede;
        return room.Receive(seat, new ConcedePIAction(data.playerIndex, action), reply);
    }
}
