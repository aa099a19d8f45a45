using Engine;

namespace ZarnGame.Client;

/// <summary>The final rank of a run. It closes when the claim is answered, whatever the answer.</summary>
public class SingleBattle_LeaderboardRewardPopup : RankRewardPopup
{
    private const string Texts = "SingleBattleUI";

    /// <summary>Sends the claim, and gets what to call when it is answered.</summary>
    [NotCopied] private Action<Action>? claim;

    /// <returns>False if there is nothing to take. A place that earns nothing is claimed at once, for it stands on the board.</returns>
    public bool SetData_BeforePopup(GetSingleBattleInfoResponse? response)
    {
        if (response?.SingleBattle_WithReward is not { } run || run.GetExcel() is null) return false;

        claim = answered => new GetSingleBattleBoardRewardRequestAndResponseHandler(run.singleBattleId, run.sequnceValue, _ => answered()).Send();
        if (TryFill(Texts, run.leaderboardId, response.rank, (run.startTime, run.finishTime), response.score)) return true;
        TellUnrewardedRank(response.score);
        claim(static () => { });
        return false;
    }

    /// <returns>False if the player's place in the tournament earns nothing. They know it from the match that they have lost or missed.</returns>
    public bool SetData_BeforePopup(KnockoutForClientData? koData)
    {
        if (koData?.seasonData is not { } season || season.GetExcel() is not { } row || koData.GetSelfParticipateData() is not { } own) return false;
        claim = answered => new KnockoutGainRewardRequestAndResponseHandler(season.key, _ => answered()).Send();
        if (koData.GetAllFights().FindLast(fight => fight.isPlayerInThisFight(own.playerKey)) is { currentFightCount: 0 } last
            && last.GetWinnerKey() != own.playerKey) Screens.ShowLifeTimeMessage(KnockoutUI.TextOf("Forfeited"));
        if (TryFill(KnockoutUI.Category, row.LeaderboardID, own.finalRank, (season.startTime, season.finishTime), score: null)) return true;
        claim(static () => { });
        return false;
    }

    /// <summary>The server pays only once, so a second click does no harm.</summary>
    public override void Onclick_Get() => claim?.Invoke(Close);

    /// <param name="score"><c>null</c> for an event without scores.</param>
    private bool TryFill(string titleCategory, string boardId, int rank, (DateTime Start, DateTime Finish) dates, long? score)
    {
        txtEventTitle.Content = Localizer.GetLocalization(titleCategory, "LeaderBoardReward_Title");
        txtScoreTitle.Content = Localizer.GetLocalization(SingleModeMatchMakingPanel.Texts, "Best");
        if (LeaderBoardRewardManager.Instance.GetReward(boardId, rank, -1) is not { rewardPool.Count: > 0 } range) return false;
        ShowRank(rank, range);
        txtEventTime.Content = StaticTimeStringConvertor.ToSimpleSpan(dates.Start, dates.Finish);
        objScoreArea.Active = score is not null;
        txtScoreValue.Content = $"{score}";
        txtBtnGet.Content = Localizer.GetLocalization(Texts, "LeaderBoardReward_Obtain");
        return true;
    }
}
