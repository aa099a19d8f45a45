/*
 * Finds a room by its id, has it fill a spectator's answer, and copies the parts of that into the
 * answer for resuming a battle. The sender is entered as a watcher of the room and takes no seat.
 */
namespace ZarnGame.Server;

/// <summary>Shows a tester any running battle from the seat of one of its players, whose turns remain their own.</summary>
public sealed class Test_EnterSpecificRoomHandler : RequestHandler<Test_EnterSpecificRoomRequest, Test_EnterSpecificRoomResponse>
{
    protected override Preparation? Missing(Test_EnterSpecificRoomRequest request, Account sender) => Get<BattleRooms>().Find(request.roomId)?.MissingBattle();

    protected override GameOPResultCode Handle(Test_EnterSpecificRoomRequest request, Test_EnterSpecificRoomResponse response, Account sender)
    {
        // An unknown id, a finished battle and a key without a seat get the same refusal. A null
        // key is looked up as an empty one.
        if (Get<BattleRooms>().Find(request.roomId) is not { IsFinished: false } room || room.SeatOf(request.playerKey ?? "") < 0)
            return GameOPResultCode.EnterRoom_RoomIsNotExist;
        var watched = new EnterInspectRoomResponse();
        room.Show(watched);
        // The old entry goes before the new one is added, so the sender isn't left watching an
        // earlier room.
        Get<Watchers>().Remove(sender.Key);
        Get<Watchers>().Add(sender.Key, room.Id);
        response.roomSetting = watched.roomSetting;
        response.resumeData = new ResumeBattleRoomData
        {
            resumeType = GameOPResultCode.EnterRoom_RunningWithPIA,
            pastPIA = watched.pastPIA,
            turnRemainSeconds = watched.turnRemainSeconds,
        };
        return GameOPResultCode.Success;
    }
}
