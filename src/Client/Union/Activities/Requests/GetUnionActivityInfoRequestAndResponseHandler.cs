namespace ZarnGame.Client;

/// <summary>Fetches a run of the shopping event, or claims its rank reward. What the answer says about the player is stored before the callback.</summary>
/// <param name="eventID">A run's key, or <see cref="UnionActivityDBEntity.CurrentRun"/>.</param>
public sealed class GetUnionActivityInfoRequestAndResponseHandler(
    int eventID, GetUnionActivityInfoType requestType, Action<GetUnionActivityInfoResponse>? callback = null)
    : CardRewardClaimHandler<GetUnionActivityInfoResponse>(callback)
{
    public override bool BlocksInput => requestType == GetUnionActivityInfoType.GetReward;

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetUnionActivityInfoRequest(requestType, eventID));

    protected override void Handle(GetUnionActivityInfoResponse response)
    {
        if (response.currentActivty is { } runs) Player.SetUnionActivities(runs);
        if (response.leaderboardDB is { } record) (Player.unionActivityLeaderboardRewardData ??= [])[record.activtiyKey] = record;
        if (response.shoppingData is { } shopping && shopping.ActivityKey == ActivityViews.RunOf(EUnionActivityType.ShoppingEvent)?.Key)
            Player.unionShoppingActivity = shopping;
        if (response is { type: GetUnionActivityInfoType.GetReward, resultCode: GameOPResultCode.Success }) Receive(response.finalReward, response.chests);
    }
}
