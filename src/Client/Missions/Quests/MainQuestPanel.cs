using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The quest popup: the quest chest on top, the free gifts and daily missions on the left, and the details of one of them on the right.</summary>
public partial class MainQuestPanel : UIPopupBase
{
    /// <summary>How long before the end of the points' flight the chest's bar starts to move.</summary>
    private const float BarLead = 0.8f;

    [Part] public List<QuestPanelBase> questRightList = [];
    [Part] public RectTransform MissionPointDescTransform = null!;
    [Part] public SceneObject top_chest = null!;
    [Part] public Transform missionPoint_end = null!;
    [NotCopied] public EMissionType showPanel = EMissionType.DailyFree;

    /// <summary>A refresh leaves the chest's bar alone, because flying points will move it.</summary>
    [NotCopied] private bool useDelayRefresh;
    [NotCopied] private Vector3 missionPoint_start;
    [NotCopied] private int? shownMissionKey;
    [NotCopied] private ClientDataController? data;

    /// <summary><c>null</c> while the popup isn't loaded.</summary>
    public static MainQuestPanel? Instance => OverlapUIManager.HasInstance ? Screens.FindLoaded(nameof(MainQuestPanel)) as MainQuestPanel : null;

    /// <summary>Until the next gift, or until the next day's gifts; zero or less if one is due.</summary>
    public static TimeSpan GetDailyFreeLeftTime(bool isAllFinish) => isAllFinish
        ? DailyRoutineExcelManager.Instance.GetNearestTimeSpanByClassName(DailyRoutineExcelManager.NewGifts)
        : GameDefinitions.Instance.DAILY_REWARD_OBTAIN_TIME - (TimeControl.GetNowTime() - (Player.playerDBEntity?.LatestObtainDailyFreeTime ?? default));

    public static TimeSpan GetDailyNormalLeftTime() => DailyRoutineExcelManager.Instance.GetNearestTimeSpanByClassName(DailyRoutineExcelManager.NewMissions);

    public override void OnShow()
    {
        base.OnShow();
        useDelayRefresh = false;
        LobbyFeatures.Get<QuestFeature>().CheckAndUpdateMission();
        UpDateQuest(EMissionType.DailyFree, null);
        questListTrans.AnchoredPosition = questListTrans.AnchoredPosition with { Y = 0 };
    }

    /// <param name="missionType">The details to show; <c>NotAssign</c> refreshes those that are shown.</param>
    /// <param name="mission">The daily mission to show; the first one if <c>null</c>.</param>
    public void UpDateQuest(EMissionType missionType, PlayerMissionDBEntity? mission)
    {
        if (missionType == EMissionType.MissionChest)
        {
            missionType = EMissionType.DailyFree;
            useDelayRefresh = false;
        }
        CreateQuestButton();

        var daily = MissionsOf(EMissionType.DailyNormal);
        var keepsPanel = missionType == EMissionType.NotAssign;
        if (keepsPanel)
        {
            missionType = showPanel;
            mission = shownMissionKey is { } key ? daily.GetValueOrDefault(key) : null;
        }
        mission = missionType == EMissionType.DailyNormal ? mission ?? daily.Values.FirstOrDefault() : null;
        if (missionType == EMissionType.DailyNormal && mission is null) missionType = EMissionType.DailyFree;
        ShowRightPanel(missionType, mission, isAnimated: !keepsPanel);
    }

    public void OnClick_ShowRightPanel(EMissionType missionType, PlayerMissionDBEntity? mission)
    {
        if (missionType != EMissionType.NotAssign) ShowRightPanel(missionType, mission, isAnimated: true);
    }

    public void Onclick_HidePanel() => Screens.ClosePopupDirectly<MainQuestPanel>();

    public void OnClick_QuestPointInfo()
    {
        Screens.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(MissionPointDescTransform, QuestLook.Text("MissionPointDesc"), EShowDirection.Vertical);
        Screens.ShowBar<DescriptionPopup>();
    }

    /// <summary>Opens the quest chest if its bar is full, and otherwise shows what it holds.</summary>
    public void OnClick_ChestInfoPanel(PlayerMissionDBEntity mission)
    {
        if (mission.CheckMissionIsFinishable(Player)) ConnectionController.Instance.SendCompletePointMissionRequest(mission.Key);
        else if (Screens.PopupDirectly<ChestInfoPanel>() is { } info)
            info.Init(top_chest, mission, ChestInfoPanel.EChestInfoDisplayType.MissionChestNotFinish, ChestInfoPanel.EChestInfoDisplayDir.LeftTop);
    }

    /// <summary>Lets the mission points among the rewards fly from the details into the chest's bar.</summary>
    public void UpdateMissionPoint(FinalRewardData? rewards)
    {
        if (missionChestButton is not { IsActiveAndEnabled: true } chest) return;
        if (DetailsOf(showPanel) is { } details && details.getMissionPoint() is { } origin) missionPoint_start = origin.Position;
        foreach (var points in rewards?.rewards.Where(static reward => reward.rewardType == FinalRewardType.MissionPoint) ?? [])
        {
            var flight = DisplayerHandler.Instance.CreateConvergenceEffect2(points.quantity, missionPoint_start, missionPoint_end.Position, points.rewardType);
            if (flight != null)
            {
                chest.DelayTime = flight.GetFlyingTime() - BarLead;
                chest.PlayTime = flight.GetGapTime();
            }
            chest.DelaySetData(rewards);
        }
    }

    protected override void OnCreated()
    {
        data = ClientDataController.Instance;
        data.Changed += OnPlayerChanged;
    }

    protected override void OnDestroyed()
    {
        if (data is not null) data.Changed -= OnPlayerChanged;
    }

    protected override void OnFrameWhileShown() => LobbyFeatures.Get<QuestFeature>().WatchClock();

    private static SortedDictionary<int, PlayerMissionDBEntity> MissionsOf(EMissionType type) => Player.missionController?.GetMissionsByType(type) ?? [];

    private QuestPanelBase? DetailsOf(EMissionType type) => questRightList.Find(panel => panel.Object.Name == $"{type}");

    private void ShowRightPanel(EMissionType missionType, PlayerMissionDBEntity? mission, bool isAnimated)
    {
        showPanel = missionType;
        shownMissionKey = mission?.Key;
        useDelayRefresh = true;
        MarkSelection();
        var shown = DetailsOf(missionType);
        foreach (var panel in questRightList) panel.container.Active = panel == shown;
        if (shown == null) return;
        if (isAnimated) shown.OnShowAnimation();
        if (mission is null) shown.SetData(MissionsOf(missionType));
        else shown.SetData(mission);
        if (shown.getMissionPoint() is { } origin) missionPoint_start = origin.Position;
    }

    /// <summary>A reconnect has replaced all records.</summary>
    private void OnPlayerChanged(PlayerChange change)
    {
        if (change != PlayerChange.All || !IsOpen) return;
        useDelayRefresh = false;
        UpDateQuest(EMissionType.NotAssign, null);
    }
}
