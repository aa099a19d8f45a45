/*
 * Shows the best score from the player's own data at once, and the rank once the server has
 * answered. Init writes the score and, for a run that it has not shown yet, a dash as the rank;
 * AskForRank sends the request, and its callback draws the rank. Init has to come first, since the
 * callback accepts only an answer for the run whose key Init stored.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's best score and rank in a run, with what that rank would earn or the rank that it takes to earn anything.</summary>
[NeedsRect]
public class SingleModeRankAndPointRegion : Component
{
    [Part] private Text playerHighestPointText = null!;
    [Part] private Text playerRankText = null!;
    [Part] private Image rankMedalImage = null!;
    [Part] private RankRewardsView rewardsForTopRankPlayer = null!;
    [Part] private Text requireRankToGetRewardText = null!;

    [NotCopied] private int runKey = -1;

    public void Init(SingleBattleMainDBEntity run)
    {
        var best = Player.highestPointOfEachSingleBattle?.GetValueOrDefault(run.key);
        playerHighestPointText.Content = best is null ? "-" : $"{best.score}";
        // The same run keeps the rank already drawn until a new answer comes; a different run
        // starts again at -1, shown as a dash.
        if (runKey != run.key) ShowRank(run, -1);
        runKey = run.key;
    }

    public void AskForRank(SingleBattleMainDBEntity run) =>
        new GetLeaderBoardRequestAndResponseHandler(ELeaderBoardType.SingleBattle, ELeaderBoardTarget.Self, null, run.key, 0, 1, false, GetSelfRankCallBack)
            .Send();

    public void GetSelfRankCallBack(GetLeaderBoardResponse response)
    {
        // The answer may come when the region is gone or shows another run, and is then dropped.
        if (this != null && response.singleBattle is { } run && run.key == runKey) ShowRank(run, response.myData.globalRank);
    }

    private void ShowRank(SingleBattleMainDBEntity run, int rank)
    {
        var range = LeaderBoardRewardManager.Instance.GetReward(run.leaderboardId, rank, -1);
        playerRankText.Content = rank < 1 ? "-" : $"{rank}";
        rewardsForTopRankPlayer.Show(range);
        // If this rank earns nothing, names the end of the last range whose reward pool is not
        // empty.
        requireRankToGetRewardText.Content =
            range is null ? RequirementOf(run.GetLeaderboardRangeExcel().LastOrDefault(static last => last.rewardPool.Count > 0)) : "";
        rankMedalImage.Sprite =
            StaticDataGetter.LoadUIMedalForSingleModeSprite(range?.imageMedal ?? GameDefinitions.Instance.m_NOT_IN_RANK_SINGLE_MODE_IMAGE_PANEL_NAME);
    }

    /// <summary>
    /// An excluded fixed end becomes the last rank that still counts, so a toValue of 101 is shown
    /// as 100. An excluded percentage keeps its value and gets a different text instead. No range
    /// gives an empty text.
    /// </summary>
    private static string RequirementOf(LeaderboardRangeExcelEntity? last)
    {
        return last?.toRule switch
        {
            ELeaderboardNumberRule.IncludeFixValue => Requirement("Fix", last.toValue),
            ELeaderboardNumberRule.NotIncludeFixValue => Requirement("Fix", last.toValue - 1),
            ELeaderboardNumberRule.IncludePercentage => Requirement("Ratio_Include", last.toValue),
            ELeaderboardNumberRule.NotIncludePercentage => Requirement("Ratio_NotInclude", last.toValue),
            _ => "",
        };

        static string Requirement(string kind, float end) => Localizer.GetTextOrName(SingleModeMatchMakingPanel.Texts, $"rankToGetRewardText_{kind}", end);
    }
}
