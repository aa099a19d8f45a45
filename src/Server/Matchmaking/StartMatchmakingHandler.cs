/*
 * Puts the sender into MatchQueue once input, room, running search and mode have been checked in
 * that order. The mode's Admit has the last word and may rewrite the input, so the entry is built
 * only afterwards.
 */
namespace ZarnGame.Server;

public sealed class StartMatchmakingHandler : RequestHandler<StartMatchmakingRequest, StartMatchmakingResponse>
{
    protected override GameOPResultCode Handle(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        // Request and answer share this object, so changes made by Admit show in both.
        if ((response.mmInputData = request.mmInputData) is not { } input) return GameOPResultCode.Battle_PlayerNoDataToJoinRoom;
        if (Get<BattleRooms>().RoomOf(sender.Key) is { } room)
        {
            response.inRoomId = room.Id;
            return GameOPResultCode.AlreadyInRoomError;
        }
        var queue = Get<MatchQueue>();
        if (queue.Contains(sender.Key)) return GameOPResultCode.AlreadyInQueueError;
        if (queue.ModeOf(input.gameMode) is not { } mode) return GameOPResultCode.ThisFunctionIsNotExist;

        var result = mode.Admit(request, response, sender);
        if (!result.IsGeneralSuccsess()) return result;
        // Comes after admission, so that a refused request leaves the player's waiting room as it
        // was.
        if (!mode.StartsInWaitingRoom)
        {
            foreach (var waitingRooms in Server.All<IWaitingRooms>()) waitingRooms.GoElsewhere(sender);
        }
        queue.Add(mode, new Participant(mode.MakeEntry(sender, input.usingDeckKey, input.otherParams), input.usingDeckKey));
        return result;
    }
}
