/*
 * Runs the bar that the tournament's panels share: a panel sets the titles and picks the buttons,
 * and the bar opens what they lead to. Every button has a visibility and an optional action, set
 * together by its SetButton method. A click runs that action or, if there is none, the bar's own
 * default, which opens a popup from the held season data. SetButtons sets all of them at once for
 * a running or an ended season.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The top bar of the tournament's panels: three titles, and the buttons to its popups.</summary>
[NeedsRect]
public class KO_TopArea : Component
{
    [Part] private Text txtLeftTitle = null!;
    [Part] private Text txtRightTitle = null!;
    [Part] private Text txtBottomTitle = null!;
    [Part] private SceneObject objRightPlate = null!;
    [Part] private SceneObject objClock = null!;
    [Part] private SceneObject objBottomBlack = null!;
    [Part] private SceneObject objSchedule = null!;
    [Part] private SceneObject objReplay = null!;
    [Part] private SceneObject objGift = null!;
    [Part] private SceneObject objInfo = null!;
    [Part] private SceneObject objSignTable = null!;

    /// <summary>
    /// Null stands for the button's default popup. It is read at the click, so a later SetButton
    /// call takes effect at once.
    /// </summary>
    [NotCopied] private Action? delegateSchedule;
    [NotCopied] private Action? delegateReplay;
    [NotCopied] private Action? delegateGift;
    [NotCopied] private Action? delegateInfo;
    [NotCopied] private Action? delegateSignTable;

    /// <summary>
    /// A title that is left out is cleared, not kept, so a caller passes all it wants to see each
    /// time. The right and bottom backgrounds vanish with their text; the left one has none to
    /// switch.
    /// </summary>
    public void SetAllTitles(string? left, string? right = null, string? bottom = null)
    {
        txtLeftTitle.Content = left ?? "";
        txtRightTitle.Content = right ?? "";
        txtBottomTitle.Content = bottom ?? "";
        objRightPlate.Active = !string.IsNullOrEmpty(right);
        objBottomBlack.Active = !string.IsNullOrEmpty(bottom);
    }

    /// <summary>A running season offers its rules and entrants, one that has ended its bracket and replays. The rewards are always there.</summary>
    public void SetButtons(bool hasEnded)
    {
        // These calls pass no action and so drop any that was set before. A panel that wants its
        // own action has to set it after SetButtons.
        SetButton_Schedule(hasEnded);
        SetButton_Replay(hasEnded);
        SetButton_Gift(true);
        SetButton_Info(!hasEnded);
        SetButton_SignTable(!hasEnded);
        SetClockIcon(!hasEnded);
    }

    /// <summary>
    /// Switches just the clock. SetButtons shows it for a running season, and this call can then
    /// override that.
    /// </summary>
    public void SetClockIcon(bool isShown) => objClock.Active = isShown;

    // An action replaces the button's usual popup.
    public void SetButton_Schedule(bool isShown, Action? action = null)
    {
        objSchedule.Active = isShown;
        delegateSchedule = action;
    }

    public void SetButton_Replay(bool isShown, Action? action = null)
    {
        objReplay.Active = isShown;
        delegateReplay = action;
    }

    public void SetButton_Gift(bool isShown, Action? action = null)
    {
        objGift.Active = isShown;
        delegateGift = action;
    }

    public void SetButton_Info(bool isShown, Action? action = null)
    {
        objInfo.Active = isShown;
        delegateInfo = action;
    }

    public void SetButton_SignTable(bool isShown, Action? action = null)
    {
        objSignTable.Active = isShown;
        delegateSignTable = action;
    }

    /// <summary>
    /// The five click handlers share this pattern: the panel's action wins, and the default runs
    /// only without one.
    /// </summary>
    public void OnClick_Schedule() => (delegateSchedule ?? ShowBracket)();

    public void OnClick_Replay() => (delegateReplay ?? ShowReplays)();

    public void OnClick_Gift() => (delegateGift ?? ShowRewards)();

    public void OnClick_Info() => (delegateInfo ?? ShowRules)();

    public void OnClick_SignTable() => (delegateSignTable ?? ShowEntrants)();

    private static void ShowBracket() => Screens.PopupDirectly<KnockoutFinalSchedulePopUp>();

    private static void ShowReplays()
    {
        // The tab is chosen on the popup before it opens, so that it comes up with the
        // tournament's replays.
        Screens.GetPopup<NewReplayListPopup>().GoToTargetIndex(NewReplayListPopup.REPLAY_TAB_KNOCKOUT);
        Screens.Popup<NewReplayListPopup>();
    }

    private static void ShowRewards()
    {
        // The season's row is checked before the popup is opened, so without it the click does
        // nothing instead of showing an empty popup.
        if (Held?.seasonData!.GetExcel() is { } row && Screens.PopupDirectly<KnockoutRewardPopUp>() is { } popup) popup.SetRankReward(row.LeaderboardID);
    }

    private static void ShowRules()
    {
        // Uses the same order as the rewards: data first, then the popup, then its text.
        if (Held is { } data && Screens.PopupDirectly<InformationDetailPopup>() is { } popup)
            popup.InitWithComtent(null, TextOf("InfoButton"), data.GetRuleString().TrimEnd());
    }

    private static void ShowEntrants() => Screens.PopupDirectly<Knockout_SignListPopup>();
}
