namespace ZarnGame.Client;

/// <summary>Leaves the waiting room of a friendly battle.</summary>
public sealed class LeaveWaitingRoomRequestAndResponseHandler(Action<LeaveWaitingRoomResponse>? callback = null)
    : TemplateRequestAndResponseHandler<LeaveWaitingRoomResponse>(callback)
{
    public override void Send()
    {
        BattleFlow.Instance.FriendRoom = null;
        Send(new LeaveWaitingRoomRequest());
    }
}
