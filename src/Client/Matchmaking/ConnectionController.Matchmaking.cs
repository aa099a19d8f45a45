namespace ZarnGame;

public partial class ConnectionController
{
    /// <summary>True from a request for a battle until that battle is on the screen, or the request is refused or cancelled.</summary>
    public bool IsStartAwaited { get; set; }

    public void SendCancelMatchRequest() => new CancelMatchmakingRequestAndResponseHandler().Send();

    public void SendLeaveWaitingRoomRequest() => new LeaveWaitingRoomRequestAndResponseHandler().Send();
}
