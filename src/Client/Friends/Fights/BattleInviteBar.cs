using Engine;

namespace ZarnGame.Client;

/// <summary>Shows a friend's invitation to a battle over whatever screen is open. During a search or a battle it waits.</summary>
public class BattleInviteBar : UIBarBase
{
    /// <summary>Under the lobby's running text; on other screens, over the titles of popups.</summary>
    private const float DistanceFromTopInLobby = 110;
    private const float DistanceFromTop = 8;

    [Part] private BattleInvitePanelInMain strip = null!;

    public override bool isImportant => true;

    private static SendFriendFightEvent? Invitation => ConnectionController.Instance.storeFriendFightEvent;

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
        ShowOrHide();
    }

    private void ShowOrHide()
    {
        var isWanted = Invitation is not null && BattleFlow.Instance.Place == PlayerPlace.Lobby;
        var isLobby = OverlapUIManager.Instance.GetTopUIType() == typeof(MainPanel);
        if (isWanted) strip.Object.Rect.AnchoredPosition = new(0, isLobby ? -DistanceFromTopInLobby : -DistanceFromTop);
        if (isWanted == IsOpen) return;
        if (isWanted) OverlapUIManager.Instance.ShowBar<BattleInviteBar>();
        else OverlapUIManager.Instance.HideBar<BattleInviteBar>();
    }
}
