/*
 * Puts a button in the lobby while at least one board is listed for the current time; the click
 * and the tester button lead to the same panel.
 */
namespace ZarnGame.Client;

/// <summary>The lobby's way to the general boards.</summary>
internal sealed class GeneralLeaderboardButton : LobbyFeature
{
    public override string ButtonId => "leaderboard";

    public override bool IsButtonShown => LeaderboardDisplayExcelManager.Instance.GetCurrentListLeaderboardID(TimeControl.GetNowTime()).Count > 0;

    public override IEnumerable<TesterButton> TesterButtons =>
        [new("Leaderboards", static _ => Screens.ClosePopupDirectly<TestFunctionPopup>(static () => Screens.ShowPanel<GeneralLeaderboardPanel>()))];

    public override void OnClick() => Screens.ShowPanel<GeneralLeaderboardPanel>();
}
