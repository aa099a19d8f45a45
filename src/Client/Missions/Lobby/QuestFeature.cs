namespace ZarnGame.Client;

/// <summary>The lobby's way to the quests. It also fetches the new day's missions.</summary>
internal sealed class QuestFeature : LobbyFeature
{
    private static readonly TimeSpan WatchInterval = TimeSpan.FromSeconds(1);

    /// <summary>The server's day may turn a moment after the client's, so a refused request is repeated.</summary>
    private static readonly TimeSpan RetryInterval = TimeSpan.FromSeconds(5);

    private DateTime lastWatched;
    private DateTime lastAsked;
    private int shownCount;

    public override string ButtonId => "quest";

    /// <summary>The missions and gifts that can be collected now.</summary>
    public override int HintCount =>
        MissionsOf(EMissionType.MissionChest).Concat(MissionsOf(EMissionType.DailyNormal)).Count(static mission => mission.CheckMissionIsFinishable(Player))
        + (MissionsOf(EMissionType.DailyFree).Any(static gift => !gift.isFinish) && MainQuestPanel.GetDailyFreeLeftTime(false) <= TimeSpan.Zero ? 1 : 0);

    public override IEnumerable<TesterButton> TesterButtons =>
        [new("NewMissions", static _ => new CheckAndGetNewDailyMissionRequestAndResponseHandler().Send())];

    public override void OnClick() => Screens.Popup<MainQuestPanel>();

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        shownCount = HintCount;
        var hasNew = MissionsOf(EMissionType.DailyNormal).Any(static mission => !mission.isCheck);
        ((ButtonAnimationComponent_Quest)button).SetQuestEffects(shownCount > 0, hasNew, shownCount);
    }

    public override void OnShow(MainPanel lobby)
    {
        // What a battle counted on this side is only a preview; the server's conclusion has replaced it, or the battle was cut off.
        Player.missionController?.AddAllMissionProgress(null, giveUpOrigin: true);
        CheckAndUpdateMission();
    }

    /// <summary>Asks for the new day's missions if the day has turned.</summary>
    public void CheckAndUpdateMission()
    {
        var now = TimeControl.GetNowTime();
        if (!ConnectionController.Instance.IsPlayerLoaded || ConnectionController.IsInBattle || (now - lastAsked).Duration() < RetryInterval) return;
        if (ConnectionController.Instance.IsAnswerDue<CheckAndGetNewDailyMissionRequest>()) return;
        if (!new CheckAndGetNewDailyMissionGOP().check(Player).IsGeneralSuccsess()) return;
        lastAsked = now;
        new CheckAndGetNewDailyMissionRequestAndResponseHandler().Send();
    }

    /// <summary>Called every frame by the screens that show quests: days turn and gifts fall due while the player just looks.</summary>
    public void WatchClock()
    {
        var now = TimeControl.GetNowTime();
        if ((now - lastWatched).Duration() < WatchInterval) return;
        var isNewDate = lastWatched != default && now.Date != lastWatched.Date;
        lastWatched = now;
        CheckAndUpdateMission();
        var count = HintCount;
        if (count != shownCount || isNewDate) ClientDataController.Instance.NotifyChanged(PlayerChange.Missions);
        shownCount = count;
    }

    private static IEnumerable<PlayerMissionDBEntity> MissionsOf(EMissionType type) => (Player.missionController?.GetMissionsByType(type) ?? []).Values;
}
