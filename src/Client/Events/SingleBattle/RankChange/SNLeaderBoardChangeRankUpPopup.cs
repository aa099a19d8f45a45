/*
 * Compares a new friends' board with the stored one and, when the player has risen, announces it
 * and then plays the move. ShowOrRemember lays out the move in this popup first and opens the
 * herald after that, whose closing action shows the popup.
 */
namespace ZarnGame.Client;

/// <summary>The player has overtaken friends.</summary>
public class SNLeaderBoardChangeRankUpPopup : RankChangePopup
{
    private const int TestRows = 10;
    private static readonly (int Before, int After)[] Tests = [(6, 2), (6, 4), (6, 5), (9, 1), (4, 1), (3, 1), (2, 1)];

    /// <summary>
    /// A smaller number is the better rank. Without a stored rank, the comparison with null is
    /// false, so nothing is announced.
    /// </summary>
    public static bool NeedToShow(GetLeaderBoardResponse? response) =>
        response is { myData.score: >= 0 } && response.myData.localRank < FriendsBoardCache.OwnRank;

    /// <summary>Announces and shows the change if there is one; otherwise the board becomes the one last seen.</summary>
    public static void ShowOrRemember(GetLeaderBoardResponse response)
    {
        var screens = Screens;
        if (!NeedToShow(response) || !screens.GetPopup<SNLeaderBoardChangeRankUpPopup>().SetData_BeforePopup(response)) FriendsBoardCache.Store(response);
        else if (screens.PopupDirectly<BeforeLeaderChangeRankUpPopup>() is { } herald)
            herald.Set(() => screens.PopupDirectly<SNLeaderBoardChangeRankUpPopup>());
    }

    public void OnClick_Share() => SingleBattle_ShareRankingPopup.Open(
        storeResponse.singleBattle?.leaderboardId ?? "", ELeaderBoardTarget.SocialNetFriends, storeResponse.myData.localRank, storeResponse.myData.score);

    /// <param name="type">From 1.</param>
    public void TestFunction(int type) => PlayTest(TestRows, Tests[type - 1].Before, Tests[type - 1].After);
}
