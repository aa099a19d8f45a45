namespace ZarnGame.Client;

/// <summary>Friends have overtaken the player.</summary>
public class SNLeaderBoardChangeRankPopup : RankChangePopup
{
    /// <summary>The number of rows, and the rank before and after.</summary>
    private static readonly (int Rows, int Before, int After)[] Tests = [(10, 1, 5), (7, 5, 7), (10, 5, 7), (10, 5, 10), (2, 1, 2)];

    public static bool NeedToShow(GetLeaderBoardResponse? response) =>
        response is { myData.score: >= 0 } && FriendsBoardCache.OwnRank < response.myData.localRank;

    /// <summary>Announces and shows the change if there is one; otherwise the board becomes the one last seen.</summary>
    public static void ShowOrRemember(GetLeaderBoardResponse response)
    {
        var screens = Screens;
        if (!NeedToShow(response) || !screens.GetPopup<SNLeaderBoardChangeRankPopup>().SetData_BeforePopup(response)) FriendsBoardCache.Store(response);
        else if (screens.PopupDirectly<BeforeLeaderChangeRankDownPopup>() is { } herald)
            herald.Set(() => screens.PopupDirectly<SNLeaderBoardChangeRankPopup>());
    }

    public void OnClick_Challenge() => Screens.ClosePopupDirectly<SNLeaderBoardChangeRankPopup>(SingleModeMatchMakingPanel.Open);

    /// <param name="type">From 1.</param>
    public void TestFunction(int type) => PlayTest(Tests[type - 1].Rows, Tests[type - 1].Before, Tests[type - 1].After);
}
