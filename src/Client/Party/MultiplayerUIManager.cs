using Engine;

namespace ZarnGame.Client;

/// <summary>The time on the lobby's party button: how long battles are still open, or when they open next.</summary>
[NeedsRect]
public class MultiplayerUIManager : Component
{
    private const string Category = "MultiplayerActivityTime";
    private const string ConstraintId = "party";
    private const float UpdateInterval = 5;

    [Part] private SceneObject plate = null!;
    [Part] private Text eventEndTimeText = null!;
    [NotCopied] private float sinceUpdate;
    [NotCopied] private int reloadedAfter;

    /// <summary>A season runs, and the player has unlocked the party.</summary>
    public static bool EventIsOpen => IsSeasonRunning && IsUnlocked;

    private static bool IsUnlocked => SystemConstraintExcelManager.Instance.GetDataByID(ConstraintId)?.CheckIfPlayerQualified(Player, out _, out _) != false;

    private static bool IsSeasonRunning => Player.ffaMainData?.IsActivityOpen(TimeControl.GetNowTime()) == true;

    private static bool IsFightable => EventIsOpen && Player.ffaMainData!.EventIsFightable(TimeControl.GetNowTime());

    /// <param name="timeOnly">Leaves out that battles are open now.</param>
    public static string GetCurrentEventString(MultiFFA_MainDBEntity season, DateTime now, bool timeOnly)
    {
        if (season.GetCurrentSchedule(now) is { } open)
        {
            var closes = open.End < season.finishBattleTime ? open.End : season.finishBattleTime;
            return (timeOnly ? "" : Localizer.GetLocalization(Category, "BattleOpenNow")) + Until("BattleEndAt", closes);
        }
        return season.GetNextSchedule(now) is { } next
            ? Until("BattleStartAt", next.Start)
            : Localizer.GetTextOrName(Category, "EndTimeText", StaticTimeStringConvertor.ToSimple_MonthToMinute(season.finishEventTime));

        string Until(string id, DateTime time) => Localizer.GetTextOrName(Category, id, TimeControl.GetTimeFormatShort(time - now, showZero: true));
    }

    /// <summary>When a season has ended, the server moves the player on to the next one as they are loaded.</summary>
    /// <param name="reloadedAfter">The last season after whose end the caller has reloaded the player; one attempt is enough.</param>
    public static void LeaveEndedSeason(ref int reloadedAfter, Action then)
    {
        if (Player.ffaMainData is not { } season || IsSeasonRunning || reloadedAfter == season.key || BattleFlow.Instance.Place != PlayerPlace.Lobby) return;
        reloadedAfter = season.key;
        GetAllDataRequestAndResponseHandler.Reload(then);
    }

    public void UpdateTimeText()
    {
        if (plate.Active = EventIsOpen) eventEndTimeText.Content = GetCurrentEventString(Player.ffaMainData!, TimeControl.GetNowTime(), timeOnly: true);
    }

    protected override void OnEnabled() => UpdateTimeText();

    // Not a routine: an endless one would keep the lobby from ever counting as idle.
    protected override void OnFrame()
    {
        if ((sinceUpdate += Clock.FrameTime) < UpdateInterval) return;
        sinceUpdate = 0;
        UpdateTimeText();
        LeaveEndedSeason(ref reloadedAfter, UpdateTimeText);
        if (EventIsOpen) GetComponentInParent<ButtonAnimationComponent_WithLevel>()!.InvokeUpdateFunction();
    }

    private sealed class Entry : LobbyFeature
    {
        public override string ButtonId => ConstraintId;

        public override bool IsButtonShown => Player.ffaMainData is not null;

        public override bool HasHint => IsFightable || !IsSeasonRunning;

        public override IEnumerable<TesterButton> TesterButtons =>
            [new("PartyPanel", static _ => Screens.ClosePopupDirectly<TestFunctionPopup>(static () => Screens.ShowPanel<MultiplayerMatchMakingPanel>()))];

        public override void OnClick()
        {
            if (IsSeasonRunning) Open();
            else GetAllDataRequestAndResponseHandler.Reload(Open);
        }

        private static void Open()
        {
            if (!EventIsOpen) Screens.ShowErrorMessage(GameOPResultCode.UnionActivity_EventIsClosed, 1.5f);
            else if (Screens.currentPanel is MainPanel) Screens.ShowPanel<MultiplayerMatchMakingPanel>();
        }
    }
}
