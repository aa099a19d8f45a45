/*
 * Claims a social reward of a leaderboard and brings the client's player up to date with the
 * answer: the final reward is applied, and the social record is added if the answer has one.
 */
namespace ZarnGame.Client;

public sealed class GetLeaderBoardSocialRewardRequestAndResponseHandler(
    int mainKey, ESocialType socialType, ESocialRewardType rewardType, string strParam, Action<GetLeaderBoardSocialRewardResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetLeaderBoardSocialRewardResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetLeaderBoardSocialRewardRequest(mainKey, socialType, rewardType, strParam));

    /// <summary>
    /// A refused request changes nothing on the player here; the error is just shown.
    /// </summary>
    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(GetLeaderBoardSocialRewardResponse response)
    {
        new ApplyFinalRewardGOP(response.finalReward).execute(Player);
        if (response.socialDB is { } record) Player.AddSocialReward(record);
        connectionController.UpdatePlayerStat(response.finalReward);
    }
}
