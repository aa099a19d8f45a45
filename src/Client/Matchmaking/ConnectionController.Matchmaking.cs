namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>True from a request for a battle until the server has formed its room.</summary>
    public static bool isMatching => BattleFlow.Instance.Place == PlayerPlace.Searching;

    public static bool InFriendFightRoom => BattleFlow.Instance.FriendRoom is not null;

    public void SendCancelMatchRequest() => new CancelMatchmakingRequestAndResponseHandler().Send();

    public void SendLeaveWaitingRoomRequest() => new LeaveWaitingRoomRequestAndResponseHandler().Send();
}
