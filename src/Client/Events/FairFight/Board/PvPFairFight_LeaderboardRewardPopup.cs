using Engine;

namespace ZarnGame.Client;

/// <summary>The final rank on a board of the fair fight.</summary>
public class PvPFairFight_LeaderboardRewardPopup : RankRewardPopup
{
    private const string Texts = "FairFight_LeaderboardRewardPopup";

    [NotCopied] private GetLeaderBoardResponse storeResponse = new();

    /// <returns>False if the answer names no occurrence.</returns>
    public bool SetData_BeforePopup(GetLeaderBoardResponse? response)
    {
        if (response?.fairfightDB is not { } occurrence) return false;

        storeResponse = response;
        var range = LeaderBoardRewardManager.Instance.GetReward(occurrence.GetLeaderboardExcel(response.leaderBoardTarget)?.ID, response.myData.globalRank, -1);
        ShowRank(response.myData.globalRank, range);
        txtEventTitle.Content = Localizer.GetLocalization(Texts, "Title");
        txtEventTime.Content = StaticTimeStringConvertor.ToSimpleSpan(occurrence.startTime, occurrence.finishEventTime);
        txtScoreTitle.Content = Localizer.GetTextOrName(
            Texts, response.leaderBoardTarget == ELeaderBoardTarget.TotalWinCount ? "BestTotalWinRecord" : "BestDesireHeroWinRecord",
            BaseCardExcelManager.Instance.GetDataByID(occurrence.thisRoundSpecificCharID)?.cardName ?? "");
        txtScoreValue.Content = $"{Math.Max(0, response.myData.score)}";
        txtBtnGet.Content = Localizer.GetLocalization(Texts, range is null ? "Reward_Leaderboard_Okay" : "Reward_Leaderboard_Obtain");
        return true;
    }

    public override void Onclick_Get()
    {
        if (!IsOpen) return;
        new GetCurrentPvPFairDataInfoRequestAndResponseHandler(
            storeResponse.fairfightDB!.key, storeResponse.leaderBoardTarget, GetPvPFairDataRequestType.GiveFairFightReward).Send();
        Close();
    }
}

/// <summary>The same for the board of the special hero, which can fall due at the same time.</summary>
public class PvPFairFight_CharLeaderboardRewardPopup : PvPFairFight_LeaderboardRewardPopup;
