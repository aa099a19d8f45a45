/*
 * Shows the running season's bracket and keeps it in step with the server while the player looks
 * at it. Entering sends a notice to the server and starts a reload; RunRefreshHandler draws what
 * is held, and AfterRefresh draws the answer and lets the frame update run again. Once a second
 * that update checks the phase, then leaves, moves on to the rewards, or refreshes the title and
 * reloads if the data is due. The field enteredAs marks a visit: it is set on entering and cleared
 * on going back, so a late answer is ignored.
 */
using System.Numerics;
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The bracket of the running season. It keeps its data fresh, and hands over to the reward panel when the season ends.</summary>
public class Knockout_SchedulePanel : KnockoutPanel
{
    /// <summary>How near to an end of the bracket its scroll button disappears.</summary>
    private const float EndMargin = 0.01f;

    [Part] public KO_ScheduleObject scheduleObject = null!;
    [Part] private SceneObject btnSelfGoto = null!;
    [Part] private SceneObject areaMiddleLoading = null!;
    [Part] private SceneObject areaMiddleSchedule = null!;
    [Part] private ScrollView scrollSchedule = null!;
    [Part] private SceneObject btnScheduleUp = null!;
    [Part] private SceneObject btnScheduleDown = null!;

    /// <summary>Makes the panel reload as soon as it is shown.</summary>
    [NotCopied] public bool isDirtyShouldRefresh_Force;

    /// <summary>
    /// False from the start of a reload until its answer, which keeps the frame update from
    /// starting another one or judging the phase by old data.
    /// </summary>
    [NotCopied] private bool isAllowUpdate;
    /// <summary>
    /// Phases at the time of the last reload. A difference from the current ones means that a phase
    /// has begun or ended since, and calls for new data.
    /// </summary>
    [NotCopied] private (int? Current, int? Next) prevPhaseKeys;
    [NotCopied] private DateTime prevRenewTime;
    /// <summary>
    /// Second of the last update. AfterRefresh sets it to zero, so that the next frame updates the
    /// title without waiting for a new second.
    /// </summary>
    [NotCopied] private long shownSecond;

    /// <summary>A reconnect replaces the player's data, drops the pending answer and makes the server forget the viewer.</summary>
    [NotCopied] private PlayerData? enteredAs;

    public static Knockout_SchedulePanel? Loaded =>
        OverlapUIManager.HasInstance ? Screens.FindLoaded(nameof(Knockout_SchedulePanel)) as Knockout_SchedulePanel : null;

    /// <summary>
    /// The gap is taken as absolute, so a clock that was set back also makes the data count as old
    /// instead of fresh for too long.
    /// </summary>
    public bool isDirtyShouldRefresh => isDirtyShouldRefresh_Force
        || (Now - prevRenewTime).Duration().TotalSeconds > GameDefinitions.Instance.KNOCKOUT_SCHEDULE_UI_UPDATE_TIME;

    private static (int? Current, int? Next) PhaseKeys => (Held?.GetTimeRule(Now)?.key, Held?.GetNextTimeRule(Now)?.key);

    public override void OnShow()
    {
        base.OnShow();
        scheduleObject.InitOnce();
        topArea.SetAllTitles(TextOf("FullTitle"));
        topArea.SetButtons(hasEnded: false);
        btnSelfGoto.Active = false;
        // A first visit, or one after the player's data was replaced, enters anew. A return from a
        // panel opened on top reloads if the data is old, and otherwise just redraws, since
        // enteredAs was not cleared.
        if (enteredAs != Player) Enter();
        else if (isDirtyShouldRefresh) RunRefreshHandler();
        else AfterRefresh();
    }

    public override void OnClick_PrevPage()
    {
        // Cleared before the panel goes, so that an answer still on its way fails the check in
        // RunRefreshHandler and draws nothing.
        enteredAs = null;
        isAllowUpdate = false;
        new EnterOrLeaveKnockoutNotifyRequestAndResponseHandler(isEnter: false).Send();
        base.OnClick_PrevPage();
    }

    /// <summary>A bracket that is already drawn stays until the answer replaces it.</summary>
    public void RunRefreshHandler()
    {
        // The flags, time and phases are set before sending. Set after the answer instead, they
        // would miss a phase change that happens while the request is under way.
        isAllowUpdate = false;
        isDirtyShouldRefresh_Force = false;
        prevRenewTime = Now;
        prevPhaseKeys = PhaseKeys;
        ShowBracket();
        Reload(_ =>
        {
            // The panel may be destroyed or left by the time the answer comes.
            if (this != null && enteredAs is not null) AfterRefresh();
        });
    }

    public void AfterRefresh()
    {
        isAllowUpdate = true;
        shownSecond = 0;
        ShowBracket();
    }

    /// <returns>The player's match that is waiting for them, if there is one.</returns>
    public KnockoutFightDBEntity? Refresh_SelfGotoButton()
    {
        var own = NextMatch is { IsWaiting: true } next ? next.Fight : null;
        btnSelfGoto.Active = own is not null;
        return own;
    }

    public void OnClick_SelfGotoButton()
    {
        // Checks again at the click, because the match may have ended since the button was drawn.
        if (Refresh_SelfGotoButton() is not { } own) ShowResult(GameOPResultCode.KnockOut_Queue_FightTimeError);
        else if (scheduleObject.GetObject(own.tier, own.gameIndex) is not { } node) ShowResult(GameOPResultCode.KnockOut_Queue_DataError);
        else
        {
            // Turns the node's place into a scroll position from 0 at the bottom to 1 at the top.
            // With a view 400 high, a node at 100 gives 100 / 400 + 0.5 = 0.75, and one at -300
            // gives -0.25, which is raised to 0.
            ScrollTo(Math.Clamp(scheduleObject.GetYPositionOfObject(node) / scrollSchedule.Object.Rect.Height + 0.5f, 0, 1));
            scheduleObject.OnClick_OneObject(node);
        }
    }

    public void OnClick_ScheduleScroll_Up() => ScrollTo(1);

    public void OnClick_ScheduleScroll_Down() => ScrollTo(0);

    public void Update_ScrollButtons()
    {
        // A bracket that fits into the view needs no scroll buttons. Otherwise each one hides
        // within the margin of its end: at 0.995 the up button is gone, at 0.98 it shows.
        var scrolls = scrollSchedule.Content!.Height > scrollSchedule.Object.Rect.Height;
        btnScheduleUp.Active = scrolls && scrollSchedule.VerticalPosition < 1 - EndMargin;
        btnScheduleDown.Active = scrolls && scrollSchedule.VerticalPosition > EndMargin;
    }

    protected override void OnCreated() => scrollSchedule.Changed.Add(_ => Update_ScrollButtons());

    protected override void OnFrameWhileShown()
    {
        // Stands before the check of isAllowUpdate on purpose: after a reconnect the answer that
        // would allow updates never comes, and entering again is what gets the panel going. It
        // waits until the new player data is loaded.
        if (enteredAs is not null && enteredAs != Player && Player.playerDBEntity is not null) Enter();
        var second = Now.Ticks / TimeSpan.TicksPerSecond;
        if (!isAllowUpdate || (second == shownSecond && !isDirtyShouldRefresh_Force)) return;
        shownSecond = second;

        var (current, next) = (Held?.GetTimeRule(Now), Held?.GetNextTimeRule(Now));
        // Judges by the running phase or, between two, by the next one. A pause before a round
        // therefore keeps the bracket open, while a sign-up or no phase at all closes it. The wait
        // for the reward phase also keeps it open, since the hand-over needs that phase to be
        // running.
        if ((current ?? next) is null or { FunctionRule: EKnockoutFunction.SignUp })
        {
            ShowResult(GameOPResultCode.KnockOut_NotExist);
            OnClick_PrevPage();
        }
        else if (current is { FunctionRule: EKnockoutFunction.EndingReward })
        {
            ShowResult(GameOPResultCode.KnockOut_AlreadyInEndState);
            // Leaves the bracket first, which also tells the server, and then opens the rewards.
            OnClick_PrevPage();
            Screens.ShowPanel<Knockout_RewardPanel>();
        }
        else
        {
            topArea.SetAllTitles(TextOf("FullTitle"), TitleOf(current, next), Refresh_SelfGotoButton() is null ? "" : TextOf("YourBattleIsRunning"));
            // Comes after the title, so the panel shows the new phase while the data for it is
            // still being fetched.
            if (PhaseKeys != prevPhaseKeys || isDirtyShouldRefresh) RunRefreshHandler();
        }
    }

    /// <summary>A round whose matches are all decided counts as over.</summary>
    private static string TitleOf(KnockoutTimeDBEntity? current, KnockoutTimeDBEntity? next) =>
        current is not null && Held!.getAllFightInOneTier(current.FunctionIndex).Values.Any(static fight => fight.status < 0)
            ? TextOf("FightRunning", Held.GetTitle(current))
        : next!.FunctionRule == EKnockoutFunction.EndingReward ? TextOf("WaitingForEnd")
        : TextOf("NextBattleStartTime", Held!.GetTitle(next), TimeStringConvertor.TimeSpanToFormat_HH_mm_ss(next.startTime - Now));

    /// <summary>The player has missed the changes since they last left, so entering always reloads.</summary>
    private void Enter()
    {
        // Set before the reload, whose answer is dropped while enteredAs is null.
        enteredAs = Player;
        new EnterOrLeaveKnockoutNotifyRequestAndResponseHandler(isEnter: true).Send();
        RunRefreshHandler();
    }

    private void ShowBracket()
    {
        // A season without matches has not been drawn yet, and shows the loading area in place of
        // the bracket.
        var drawn = Held is { fightTable.Count: > 0 } data ? data : null;
        areaMiddleSchedule.Active = drawn is not null;
        areaMiddleLoading.Active = drawn is null;
        if (drawn is not null) scheduleObject.SetData(drawn);
        Update_ScrollButtons();
    }

    private void ScrollTo(float position)
    {
        // Stops a swipe that is still rolling, which would carry the view away from the new
        // position.
        scrollSchedule.Velocity = Vector2.Zero;
        scrollSchedule.VerticalPosition = position;
    }
}
