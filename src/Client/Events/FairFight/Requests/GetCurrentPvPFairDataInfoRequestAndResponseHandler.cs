namespace ZarnGame.Client;

/// <summary>Asks for the current occurrence of the fair fight, or takes the reward of one of its boards.</summary>
public sealed class GetCurrentPvPFairDataInfoRequestAndResponseHandler(
    int fairFightMainKey, ELeaderBoardTarget leaderboardTarget, GetPvPFairDataRequestType requestType,
    Action<GetCurrentPvPFairDataInfoResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetCurrentPvPFairDataInfoResponse>(callback)
{
    public GetCurrentPvPFairDataInfoRequestAndResponseHandler(Action<GetCurrentPvPFairDataInfoResponse>? callback)
        : this(0, default, GetPvPFairDataRequestType.GetCurrentPvPFairData, callback) { }

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    private bool IsClaim => requestType == GetPvPFairDataRequestType.GiveFairFightReward;

    public override void Send() => Send(new GetCurrentPvPFairDataInfoRequest(fairFightMainKey, leaderboardTarget, requestType));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (IsClaim && errorCode != GameOPResultCode.UnionActivity_NotInRank) Screens.ShowErrorMessage(errorCode, 1.5f);
    }

    /// <summary>A refused claim brings the board record too, which is no longer claimable then.</summary>
    protected override void Handle(GetCurrentPvPFairDataInfoResponse response)
    {
        if (response.leaderboardDB is { } record) Player.SetFairFightBoardRecord(record);
        base.Handle(response);
    }

    protected override void OnSuccess(GetCurrentPvPFairDataInfoResponse response)
    {
        if (IsClaim) BoardRewards.Apply(response.finalReward, response.chests);
        else Player.currentPvPFairFightEvent = response.currentMain;
    }
}
