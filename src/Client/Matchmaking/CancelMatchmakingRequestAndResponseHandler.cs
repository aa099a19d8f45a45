using Engine;

namespace ZarnGame.Client;

/// <summary>Leaves the queue. The waiting popup stays only if the match has been made meanwhile.</summary>
public sealed class CancelMatchmakingRequestAndResponseHandler(Action<CancelMatchmakingResponse>? callback = null)
    : TemplateRequestAndResponseHandler<CancelMatchmakingResponse>(callback)
{
    private Routine? timeOut;

    /// <summary>The server forgets a search when its connection ends.</summary>
    public override bool IsWantedAfterReconnect => false;

    public override void Send()
    {
        timeOut = MatchSearch.AwaitAnswer();
        Send(new CancelMatchmakingRequest());
    }

    protected override void Handle(CancelMatchmakingResponse response)
    {
        timeOut?.Stop();
        var result = response.Result;
        if (result == GameOPResultCode.AlreadyInRoomError || Player.playerDBEntity!.RoomID > 0) return;
        MatchSearch.End();
        if (!result.IsGeneralSuccsess() && result != GameOPResultCode.NotInQueueError) Screens.ShowLifeTimeMessage(result.getDisplayString());
    }
}
