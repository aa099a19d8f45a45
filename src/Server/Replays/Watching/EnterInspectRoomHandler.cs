/*
 * Lets the sender watch a battle that is still running. Missing first asks the room for what its
 * battle needs, then Handle fills the answer from the room and registers the sender with Watchers.
 */
namespace ZarnGame.Server;

public sealed class EnterInspectRoomHandler : RequestHandler<EnterInspectRoomRequest, EnterInspectRoomResponse>
{
    protected override Preparation? Missing(EnterInspectRoomRequest request, Account sender) => RoomFor(request, sender)?.MissingBattle();

    protected override GameOPResultCode Handle(EnterInspectRoomRequest request, EnterInspectRoomResponse response, Account sender)
    {
        // Looked up again, since the room can finish or the sender's situation change during a
        // preparation.
        if (RoomFor(request, sender) is not { } room) return GameOPResultCode.BattleRoom_CannotInspect;
        var watchers = Get<Watchers>();
        // Somebody who enters again must not get an input both in the answer and as an event.
        watchers.Remove(sender.Key);
        room.Show(response);
        watchers.Add(sender.Key, room.Id);
        room.TellAbsences(sender.Key);
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// Null stands for each refusal: no such room, a finished or closed one, a player without a
    /// seat there, or a sender who may not watch.
    /// </summary>
    private BattleRoom? RoomFor(EnterInspectRoomRequest request, Account sender)
    {
        var playerKey = request.watcheePlayerKey ?? "";
        return Get<BattleRooms>().Find(request.roomId) is { CanBeWatched: true, IsFinished: false } room
            && room.SeatOf(playerKey) >= 0 && Get<Watchers>().MayWatch(sender, playerKey, room.Mode.IsPublic) ? room : null;
    }
}
