namespace ZarnGame.Server;

/// <summary>Clients send this on every way out of a battle, so having no room is no error.</summary>
public sealed class PlayerLeaveBattleRoomHandler : RequestHandler<PlayerLeaveBattleRoomRequest, PlayerLeaveBattleRoomResponse>
{
    protected override GameOPResultCode Handle(PlayerLeaveBattleRoomRequest request, PlayerLeaveBattleRoomResponse response, Account sender)
    {
        if (Get<BattleRooms>().RoomOf(sender.Key) is { } room) room.Leave(room.SeatOf(sender.Key));
        return GameOPResultCode.Success;
    }
}
