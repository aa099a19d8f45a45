using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Shows a friend's invitation to a battle over whatever screen is open, also over a replay or in training. It waits during a search, and is declined
/// in a battle against others, which would outlast it.
/// </summary>
public class BattleInviteBar : UIBarBase
{
    /// <summary>Under the lobby's running text, or the round of a battle that is watched.</summary>
    private static readonly Vector2 PlaceInLobby = new(0, -110);

    /// <summary>Between a screen's title and the player's coins, above the tabs.</summary>
    private static readonly Vector2 PlaceBesideCoins = new(-240, -8);

    /// <summary>Over the titles of popups, or the round in training, where a hero may stand below it.</summary>
    private static readonly Vector2 PlaceElsewhere = new(0, -8);

    [Part] private BattleInvitePanelInMain strip = null!;

    public override bool isImportant => true;

    /// <summary>
    /// The player can accept an invitation at once. During a login, the waiting room would take the place of the screens that lead to the lobby.
    /// </summary>
    public static bool IsFree =>
        MainPanel.isEverShow && (BattleFlow.Instance.Place == PlayerPlace.Lobby || BattleBridgeController.Instance.IsFreeToLeave);

    private static SendFriendFightEvent? Invitation => ConnectionController.Instance.storeFriendFightEvent;

    public override void OnShow()
    {
        base.OnShow();
        IgnoreFirstPresses();
    }

    /// <summary>Shows the stored invitation, or hides the strip if there is none.</summary>
    public void Refresh()
    {
        strip.Init(Invitation);
        ShowOrHide();
    }

    /// <summary>Many screens hide all bars when they open.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (BattleFlow.Instance.Place == PlayerPlace.Battle && !IsFree) ConnectionController.Instance.ReplyFriendFightRequest(accept: false);
        ShowOrHide();
    }

    private void ShowOrHide()
    {
        var isWanted = Invitation is not null && IsFree;
        if (isWanted) strip.Object.Rect.AnchoredPosition = FreePlace();
        if (isWanted == IsOpen) return;
        if (isWanted) Screens.ShowBar<BattleInviteBar>();
        else Screens.HideBar<BattleInviteBar>();
    }

    private static Vector2 FreePlace()
    {
        var screens = Screens;
        var isOverBoard = BattleBridgeController.Instance.IsWatching && screens.currentPopup == null;
        if (isOverBoard || screens.GetTopUIType() == typeof(MainPanel)) return PlaceInLobby;
        return screens.IsPanelExistAndShow<NewPlayerDataBarPanel>(EUIPanelType.Bar) ? PlaceBesideCoins : PlaceElsewhere;
    }
}
