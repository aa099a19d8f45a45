/*
 * Queues notices and plays them one by one. The Store methods fill or merge queue entries, and
 * OnFrame takes the next one when nothing blocks it. From there control passes through callbacks:
 * the show animation ends in FinishShowAnim, which starts the matching bar, the bar's finish
 * callback triggers the hide animation, and FinishHideAnim frees the slot. The flag isShowing and
 * nowShowingNotification are set and reset together.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows mission progress and donations at the top of the screen, one at a time. It waits during battles and while a popup is open.</summary>
public class TopNotificationBar : UIBarBase
{
    [Part] public MissionProgressBar missionProgressBar = null!;
    [Part] public MedalAchieveProgressBar medalAchieveBar = null!;
    [Part] public ReceiveDonateCardBar receiveDonateCardBar = null!;

    [NotCopied] public readonly Queue<TopNotification> noticeQueue = new();
    [NotCopied] public TopNotification? nowShowingNotification;
    [NotCopied] public bool isShowing;

    public static TopNotificationBar Instance => Screens.GetPanel<TopNotificationBar>(EUIPanelType.Bar);

    public override bool isImportant => true;

    /// <summary>
    /// A missing constraint row counts as unlocked.
    /// </summary>
    public static bool CheckMissionButtonIsUnLock() =>
        SystemConstraintExcelManager.Instance.GetDataByID(GameDefinitions.Instance.QUEST_CONSTRAIN_EXCEL_ID)?.CheckIfPlayerQualified(Player) ?? true;

    /// <param name="missionsBefore">As they were before the progress; the player's records already hold the new values.</param>
    public void StoreMissionsProgress(IEnumerable<PlayerMissionDBEntity>? missionsBefore)
    {
        if (missionsBefore is null || !CheckMissionButtonIsUnLock()) return;
        foreach (var mission in missionsBefore)
        {
            var required = mission.GetRequrieProgress();
            // Skips missions that were already past their goal, and those that the player's
            // records do not hold.
            if (mission.progress > required || Player.missionController?.GetMission(mission.Key) is not { progress: var progress }) continue;
            // A waiting notice keeps its old start and only gets a new target: steps from 2 to 3
            // and from 3 to 5 show as one from 2 to 5. The notice on display has left the queue,
            // so it is not changed. A new notice needs its prerequisite missions finished and some
            // progress, and a hidden achievement appears only once its goal is reached.
            if (noticeQueue.FirstOrDefault(notice => notice.mission?.Key == mission.Key) is { } queued) queued.missionAfterProgress = progress;
            else if (mission.excelEntity is { } row && Player.HasAlreadyFinishedTheseMission(row.ShowWhenPassMission)
                     && progress >= 1 && (!row.IsHideAchieve || progress >= required)) noticeQueue.Enqueue(new(mission, progress));
        }
    }

    public void StoreReceiveDonateCard(UnionCard_DonateCardEvent? donation)
    {
        // Both the card and the donor must be present, as later code reads them without a check.
        if (donation is not { askCard: not null, donatorSmallData.playerKey: var donor }) return;
        // Donations merge by donor alone. Three from one member give a count of 3, with the card
        // of the first.
        if (noticeQueue.FirstOrDefault(notice => notice.receiveDonateCardEvent?.donatorSmallData!.playerKey == donor) is { } queued) queued.receiveCardNum++;
        else noticeQueue.Enqueue(new(donation));
    }

    public void ClearAll()
    {
        noticeQueue.Clear();
        ClearShowing();
    }

    /// <summary>
    /// Drops the notice on display for good, since it has already left the queue. Those still
    /// waiting are kept.
    /// </summary>
    public void ClearShowing()
    {
        FinishHideAnim();
        // Switching the object off and on returns its animator to the idle state.
        Object.Active = false;
        Object.Active = true;
    }

    public override void OnHideFromSaveComebackPanel() => ClearShowing();

    /// <summary>The show animation calls it at its end.</summary>
    public void FinishShowAnim()
    {
        // The notice may have been cleared while its show animation was still running.
        if (nowShowingNotification is not { noticeType: var type }) ClearShowing();
        else if (type == TopNotificationType.receiveDonateCard) receiveDonateCardBar.StarCountimgTime();
        else ProgressBarOf(type).StartUpdateProgress();
    }

    /// <summary>The hide animation calls it at its end.</summary>
    public void FinishHideAnim()
    {
        nowShowingNotification = null;
        isShowing = false;
        container!.Active = false;
    }

    protected override void OnFrame()
    {
        if (!isShowing && noticeQueue.Count == 0) return;
        // Without player data everything is dropped, and so it is when a battle finds a notice on
        // display. If nothing is showing, the queue waits for the battle to end. A popup or a
        // hidden bar costs only the current notice.
        if (Player.playerDBEntity is null || isShowing && ConnectionController.IsInBattle) ClearAll();
        else if (isShowing && (Screens.currentPopup != null || !IsShow)) ClearShowing();
        else if (!isShowing && !ConnectionController.IsInBattle && Screens.currentPopup == null) StartShowAnim(noticeQueue.Dequeue());
    }

    private void StartShowAnim(TopNotification notice)
    {
        nowShowingNotification = notice;
        isShowing = true;
        container!.Active = true;
        missionProgressBar.Object.Active = notice.noticeType == TopNotificationType.missionProgress;
        medalAchieveBar.Object.Active = notice.noticeType == TopNotificationType.MedalAchieve;
        receiveDonateCardBar.Object.Active = notice.noticeType == TopNotificationType.receiveDonateCard;
        // The values are read only now, so all merges made while the notice waited are included.
        // Notices without a mission are donations.
        if (notice.mission is { } mission) ProgressBarOf(notice.noticeType).SetData(mission, notice.missionAfterProgress, StartHideAnim);
        else receiveDonateCardBar.SetData(notice.receiveDonateCardEvent!, notice.receiveCardNum, StartHideAnim);
        Animator!.SetTrigger("StartShow");
    }

    private void StartHideAnim() => Animator!.SetTrigger("StartHide");

    private MissionProgressBar ProgressBarOf(TopNotificationType type) => type == TopNotificationType.MedalAchieve ? medalAchieveBar : missionProgressBar;

    /// <summary>Hands over the missions that the last battles have advanced.</summary>
    private sealed class Feature : LobbyFeature
    {
        public override void OnShowOver(MainPanel lobby)
        {
            // The list is emptied even if StoreMissionsProgress ignores it because missions are
            // locked, so the same gains are not handed over again on the next visit.
            var missions = PendingBattleGains.Instance.ProgressedMissions;
            if (missions.Count > 0) Instance.StoreMissionsProgress(missions);
            missions.Clear();
        }
    }
}
