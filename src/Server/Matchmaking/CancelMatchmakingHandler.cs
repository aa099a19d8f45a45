/*
 * Ends the sender's search in whatever mode it runs; if MatchQueue held none, the room lookup
 * decides which of two errors the client gets.
 */
namespace ZarnGame.Server;

public sealed class CancelMatchmakingHandler : RequestHandler<CancelMatchmakingRequest, CancelMatchmakingResponse>
{
    protected override GameOPResultCode Handle(CancelMatchmakingRequest request, CancelMatchmakingResponse response, Account sender)
    {
        if (Get<MatchQueue>().Remove(sender.Key)) return GameOPResultCode.Success;
        return Get<BattleRooms>().RoomOf(sender.Key) == null ? GameOPResultCode.NotInQueueError : GameOPResultCode.AlreadyInRoomError;
    }
}
