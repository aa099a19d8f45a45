/*
 * Switches the strip above a board between three states: the own row, a note for a player without
 * an entry, and a loading text. Show turns one of them on and the other parts off, buttons
 * included, so SetData calls it first and then turns on the buttons that suit the board. The popup
 * calls setLoading before a request for a tab or page, and SetData or SetEmpty once an answer is
 * accepted.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's own entry above a board, with the switch between global and local ranks and the button to share it.</summary>
[NeedsRect]
public class SingleBattle_LeaderBoardTop : Component
{
    [Part] private SingleBattle_LeaderBoardPopupItem ownRow = null!;
    [Part] private SceneObject emptyObject = null!;
    [Part] private SceneObject loadingText = null!;
    [Part] private SceneObject globalRankButton = null!;
    [Part] private SceneObject localRankButton = null!;
    [Part] private Text localRankText = null!;
    [Part] private SceneObject shareButton = null!;

    [NotCopied] private SingleBattleMainDBEntity main = null!;
    [NotCopied] private ELeaderBoardTarget leaderBoardTarget;

    public void SetData(SingleBattleMainDBEntity run, LeaderBoard_ToClient_SingleData own, ELeaderBoardTarget target)
    {
        main = run;
        leaderBoardTarget = target;
        Show(ownRow.Object);
        ownRow.SetData(own, target, ESingleBattleState.OpeningTime);
        ownRow.HideButtons();

        // Without a bound account, the social board offers neither the switch nor sharing.
        var isListed = target != ELeaderBoardTarget.SocialNetFriends || Player.IsConnectSNID();
        // The board of top players shows global ranks already, so it gets no switch.
        globalRankButton.Active = isListed && target != ELeaderBoardTarget.TopPlayers;
        shareButton.Active = isListed && own.globalRank > 0;
        localRankText.Content = Localizer.GetTextOrName(EventBoardRow.Texts, "SwitchToLocal", Localizer.GetLocalization(EventBoardRow.Texts, $"{target}"));
    }

    public void SetEmpty() => Show(emptyObject);

    public void setLoading() => Show(loadingText);

    public void ShowRank(bool isGlobal)
    {
        ownRow.ShowRank(isGlobal);
        // Each button leads to the other view, so only one is visible.
        globalRankButton.Active = !isGlobal;
        localRankButton.Active = isGlobal;
    }

    /// <summary>The board of the social network is shared as it is on the screen, any other as a card.</summary>
    public void OnClick_ShareRank()
    {
        var own = ownRow.GetData();
        if (leaderBoardTarget == ELeaderBoardTarget.SocialNetFriends) Object.GetComponentInParent<ScreenShotAndShare>()!.Onclick_Share();
        else
        {
            // A player who is 3rd in the union and 250th overall shares a 3 from the union's
            // board.
            var rank = leaderBoardTarget == ELeaderBoardTarget.TopPlayers ? own.globalRank : own.localRank;
            SingleBattle_ShareRankingPopup.Open(main.leaderboardId, leaderBoardTarget, rank, own.score);
        }
    }

    private void Show(SceneObject part)
    {
        foreach (var each in (SceneObject[])[ownRow.Object, emptyObject, loadingText, globalRankButton, localRankButton, shareButton])
            each.Active = each == part;
    }
}
