namespace ZarnGame.Server;

/// <summary>Answers with the sender's own room, whichever room and player the request names.</summary>
public sealed class GetResumeBattleRoomHandler : RequestHandler<GetResumeBattleRoomRequest, GetResumeBattleRoomResponse>
{
    protected override GameOPResultCode Handle(GetResumeBattleRoomRequest request, GetResumeBattleRoomResponse response, Account sender)
    {
        var rooms = Get<BattleRooms>();
        response.roomSetting = rooms.RoomOf(sender.Key)?.Setting;
        if (response.roomSetting != null) return GameOPResultCode.Success;
        if (sender.Player.RoomID < 0) return GameOPResultCode.EnterRoom_RoomIsNotExist;
        // A refusal saves nothing, so this needs a transaction of its own.
        var playerKey = sender.Key;
        Server.OnRollback(() => Server.Post(() => rooms.ForgetClosedRoom(playerKey)));
        return GameOPResultCode.EnterRoom_RoomCannotResume;
    }
}
