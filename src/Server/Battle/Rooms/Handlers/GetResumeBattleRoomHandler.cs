namespace ZarnGame.Server;

/// <summary>Answers with the sender's own room, whichever room and player the request names.</summary>
public sealed class GetResumeBattleRoomHandler : RequestHandler<GetResumeBattleRoomRequest, GetResumeBattleRoomResponse>
{
    protected override GameOPResultCode Handle(GetResumeBattleRoomRequest request, GetResumeBattleRoomResponse response, Account sender)
    {
        response.roomSetting = Get<BattleRooms>().RoomOf(sender.Key)?.Setting;
        return response.roomSetting == null ? GameOPResultCode.EnterRoom_RoomIsNotExist : GameOPResultCode.Success;
    }
}
