/*
 * Grants a social reward for the current run of one event. The checks come first, then a record of
 * the reward is added to the account, and last the row's reward pool is granted. That record is
 * what lets a second request for the same run and reward type be refused.
 */
namespace ZarnGame.Server;

/// <summary>The daily reward for sharing, and a run's reward for friends who take part. Only accounts of the social network get them.</summary>
public sealed class GetLeaderBoardSocialRewardHandler : RequestHandler<GetLeaderBoardSocialRewardRequest, GetLeaderBoardSocialRewardResponse>
{
    private const int LongestNote = 100;

    protected override GameOPResultCode Handle(GetLeaderBoardSocialRewardRequest request, GetLeaderBoardSocialRewardResponse response, Account sender)
    {
        var definitions = GameDefinitions.Instance;
        if (!sender.Data.IsConnectSNID() || LeaderboardSocialExcelManager.Instance.GetAllLegalData(request.socialType, request.rewardType) is not [var row, ..])
            return GameOPResultCode.ThisFunctionIsNotExist;
        // The client names the run it means, so a request for a run that has since been replaced
        // isn't counted for the new one.
        if (Get<SingleBattleRuns>().Current(definitions.SINGLE_BATTLE_V1_ID) is not { } run || run.key != request.mainKey)
            return GameOPResultCode.StartSingleMode_NoCorrespondingEvent;
        if (sender.Data.HasSocialReward(run.key, request.rewardType)) return GameOPResultCode.SingleBattle_SocialReward_Duplicate;
        if (request.rewardType == ESocialRewardType.PeriodicParticipate
            && Get<SingleBattleBoard>().SocialFriendsWithScore(run, sender) < definitions.SN_SINGLEBATTLE_REWARDCOUNT)
            return GameOPResultCode.SBattle_Leaderboard_NotInRank;

        // A missing note becomes empty. A note of 30 characters is kept whole, while one of 250 is
        // cut to its first 100.
        var note = request.strParam ?? "";
        sender.Data.AddSocialReward(response.socialDB = new()
        {
            mainKey = run.key, playerKey = sender.Key, getTime = Now, socialType = request.socialType, rewardType = request.rewardType,
            strParam = note[..Math.Min(note.Length, LongestNote)],
        });
        response.finalReward = Get<Rewards>().Grant(sender, row.rewardPool).Rewards;
        return GameOPResultCode.Success;
    }
}
