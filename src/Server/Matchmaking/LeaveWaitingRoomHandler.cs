namespace ZarnGame.Server;

public sealed class LeaveWaitingRoomHandler : RequestHandler<LeaveWaitingRoomRequest, LeaveWaitingRoomResponse>
{
    protected override GameOPResultCode Handle(LeaveWaitingRoomRequest request, LeaveWaitingRoomResponse response, Account sender)
    {
        if (Get<BattleRooms>().RoomOf(sender.Key) != null) return GameOPResultCode.AlreadyInRoomError;
        var wasWaiting = Get<MatchQueue>().Remove(sender.Key);
        foreach (var waitingRooms in Server.All<IWaitingRooms>()) wasWaiting |= waitingRooms.Leave(sender);
        return wasWaiting ? GameOPResultCode.Success : GameOPResultCode.NotInQueueError;
    }
}

/// <summary>A feature in which players gather before they search together.</summary>
public interface IWaitingRooms
{
    /// <returns>False if the player was in none of its rooms.</returns>
    bool Leave(Account player);

    /// <summary>The player has begun to search for another battle than the room's.</summary>
    void GoElsewhere(Account player);
}
