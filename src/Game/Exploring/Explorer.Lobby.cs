using Engine;

namespace ZarnGame.Game;

// What must not be left over the lobby: it would take the player's clicks, or hide what they look for.
public sealed partial class Explorer
{
    private string leftInLobby = "";
    private double leftSince;

    /// <summary>It was open before the lobby was shown, so it belongs to a screen that the player has left.</summary>
    private UIPopupBase? earlyPopup;

    /// <summary>While the lobby rests, no popup is shown, nothing is dimmed, and no bar is still lent to rewards that fly to it.</summary>
    private void CheckLobby()
    {
        var left = IsAtRestInLobby ? player.Read(FindWhatIsLeft) : "";
        var now = Host.World.Clock.RealTime;
        if (left != leftInLobby) leftSince = now;
        leftInLobby = left;
        if (left != "" && now - leftSince > SecondsForGainsToLand) throw new TestFault($"Left over the lobby: {left}");
    }

    private static string FindWhatIsLeft() => string.Join(", ", World.Current.AllObjects().Select(static thing => thing.GetComponent<UIBase>())
        .Where(static element => element is UIPopupBase { IsShow: true } or BorrowedBar { IsLent: true })
        .Select(static element => element!.GetType().Name));

    /// <summary>Called after every frame. Notices and rewards belong to no screen.</summary>
    private void NoteLobby(OverlapUIManager screens)
    {
        if (screens.currentPanel is not MainPanel) leftInLobby = "";
        if (screens is { currentPanel: MainPanel { IsShow: false }, currentPopup: { IsOpen: true } popup and not (OneButtonPopUpPanel or GetRewardPanel) })
            earlyPopup = popup;
        else if (earlyPopup != screens.currentPopup) earlyPopup = null;
    }
}
