namespace ZarnGame;

public sealed class EnterInspectRoomHandler : RequestHandler<EnterInspectRoomRequest, EnterInspectRoomResponse>
{
    protected override GameOPResultCode Handle(EnterInspectRoomRequest request, EnterInspectRoomResponse response, Account sender)
    {
        var (watchers, playerKey) = (Get<Watchers>(), request.watcheePlayerKey ?? "");
        if (Get<BattleRooms>().Find(request.roomId) is not { CanBeWatched: true, IsFinished: false } room
            || room.SeatOf(playerKey) < 0 || !watchers.MayWatch(sender, playerKey, room.Mode.IsPublic))
            return GameOPResultCode.BattleRoom_CannotInspect;
        // Somebody who enters again must not get an input both in the answer and as an event.
        watchers.Remove(sender.Key);
        room.Show(response);
        watchers.Add(sender.Key, room.Id);
        return GameOPResultCode.Success;
    }
}
