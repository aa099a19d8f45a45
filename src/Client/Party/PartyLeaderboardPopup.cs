using Engine;

namespace ZarnGame.Client;

/// <summary>The general board that ranks the party season.</summary>
public class PartyLeaderboardPopup : LeaderBoardPopupBase
{
    [Part] private GeneralBoardView board = null!;
    [Part] private CountDownClockUI clockUI = null!;

    /// <summary><c>null</c> if the season has no board, or its board is not shown now.</summary>
    public static LeaderBoardGeneral_MainDBEntity? Period =>
        Player.ffaMainData?.GetExcel() is { } season
            ? GeneralLeaderBoardExcelManager.Instance.GetDataByID(season.generalLeaderboardExcelID)?.PeriodShownAt(TimeControl.GetNowTime())
            : null;

    public override void OnShow()
    {
        base.OnShow();
        var period = Period;
        clockUI.SetActivity(period, hide: period is null);
        board.ClearCache();
        board.ShowLeaderboardOnPage(period?.excelId ?? "", 0);
    }

    public void OnClick_Info()
    {
        if (board.currentLeaderboard != "") GeneralLeaderboardInfoPopup.Open(board.currentLeaderboard);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<PartyLeaderboardPopup>();
}
