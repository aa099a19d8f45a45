/*
 * Hands a player's battle input to the room, whose answer becomes the result; the base class has
 * already found the sender's seat.
 */
namespace ZarnGame.Server;

public sealed class BattlePlayerInputHandler : SeatRequestHandler<BattlePlayerInputRequest, BattlePlayerInputResponse>
{
    protected override int RoomIdOf(BattlePlayerInputRequest request) => request.roomId;

    protected override GameOPResultCode? Handle(BattlePlayerInputRequest request, Reply reply, BattleRoom room, int seat) =>
        room.Receive(seat, request.action, reply);
}
