/*
 * Admits a seated player to a room and answers with the room's setting and the data to resume its
 * battle from.
 */
namespace ZarnGame.Server;

public sealed class EnterBattleRoomHandler : RequestHandler<EnterBattleRoomRequest, EnterBattleRoomResponse>
{
    /// <summary>
    /// Unknown rooms and people without a seat get null here, so no battle is prepared for them;
    /// Handle then gives the refusal.
    /// </summary>
    protected override Preparation? Missing(EnterBattleRoomRequest request, Account sender) =>
        Get<BattleRooms>().Find(request.RoomID) is { } room && room.SeatOf(sender.Key) >= 0 ? room.MissingBattle() : null;

    protected override GameOPResultCode Handle(EnterBattleRoomRequest request, EnterBattleRoomResponse response, Account sender)
    {
        // WhyMissing tells a room noted as abandoned from one that isn't known.
        if (Get<BattleRooms>().Find(request.RoomID) is not { } room) return Get<BattleRooms>().WhyMissing(request.RoomID);
        // The seat is checked first, so that a stranger learns nothing about the password.
        var seat = room.SeatOf(sender.Key);
        if (seat < 0) return GameOPResultCode.BattleRoom_CannotEnter_NotParticipant;
        if (request.enterRoomPassword != room.Setting.password) return GameOPResultCode.BattleRoom_CannotEnter_WithWrongPassword;
        response.roomSetting = room.Setting;
        response.resumeData = room.Enter(seat);
        room.Mode.OnEntered(room, sender.Key);
        return GameOPResultCode.Success;
    }
}
