using Engine;

namespace ZarnGame.Client;

/// <summary>The final rank on a board of the fair fight.</summary>
public class PvPFairFight_LeaderboardRewardPopup : RankRewardPopup
{
    private const string Texts = "FairFight_LeaderboardRewardPopup";

    [NotCopied] private GetLeaderBoardResponse storeResponse = new();

    /// <returns>False if there is nothing to take. A place that earns nothing is claimed at once, for it stands on the board.</returns>
    public bool SetData_BeforePopup(GetLeaderBoardResponse? response)
    {
        if (response?.fairfightDB is not { } occurrence) return false;

        storeResponse = response;
        txtEventTitle.Content = Localizer.GetLocalization(Texts, "Title");
        txtScoreTitle.Content = Localizer.GetTextOrName(
            Texts, response.leaderBoardTarget == ELeaderBoardTarget.TotalWinCount ? "BestTotalWinRecord" : "BestDesireHeroWinRecord",
            BaseCardExcelManager.Instance.GetDataByID(occurrence.thisRoundSpecificCharID)?.cardName ?? "");
        var board = occurrence.GetLeaderboardExcel(response.leaderBoardTarget)?.ID;
        if (LeaderBoardRewardManager.Instance.GetReward(board, response.myData.globalRank, -1) is not { rewardPool.Count: > 0 } range)
        {
            TellUnrewardedRank(response.myData.score);
            Claim();
            return false;
        }
        ShowRank(response.myData.globalRank, range);
        txtEventTime.Content = StaticTimeStringConvertor.ToSimpleSpan(occurrence.startTime, occurrence.finishEventTime);
        txtScoreValue.Content = $"{Math.Max(0, response.myData.score)}";
        txtBtnGet.Content = Localizer.GetLocalization(Texts, "Reward_Leaderboard_Obtain");
        return true;
    }

    public override void Onclick_Get()
    {
        if (!IsOpen) return;
        Claim();
        Close();
    }

    private void Claim() => new GetCurrentPvPFairDataInfoRequestAndResponseHandler(
        storeResponse.fairfightDB!.key, storeResponse.leaderBoardTarget, GetPvPFairDataRequestType.GiveFairFightReward).Send();
}

/// <summary>The same for the board of the special hero, which can fall due at the same time.</summary>
public class PvPFairFight_CharLeaderboardRewardPopup : PvPFairFight_LeaderboardRewardPopup;
