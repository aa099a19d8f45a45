using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The story's world map: an island for each series, a list of them, and the player's story permissions.</summary>
public class PvEStoryModePanel : UIPanelBase
{
    private const float hint_counter_threshold = 4;

    /// <summary>From the edges of the map to the first and the last island.</summary>
    private const float MapMargin = 760;

    [Part] public RectTransform worldMap = null!;
    [Part] public RectTransform arrow = null!;
    [Part] public SceneObject dropDown = null!;
    [Part] public SceneObject Hint_Slide_Panel = null!;
    [Part] public Text txtPermissionCount = null!;
    [Part] public List<SceneObject> hideObjectsWhenHasPermission = [];
    [Part] private SingleStoryStageMapButton mapButtonPattern = null!;
    [Part] private SingleStoryStageDropDownButton entryPattern = null!;
    [NotCopied] public readonly List<SingleStoryStageMapButton> mapButtonList = [];
    [NotCopied] public readonly List<SingleStoryStageDropDownButton> entries = [];
    [NotCopied] private float hint_counter;

    /// <summary>The hint has been shown or dismissed during this visit.</summary>
    [NotCopied] private bool isShow;

    /// <summary>The panel if it is loaded, shown or not.</summary>
    public static PvEStoryModePanel? Loaded => Screens.FindLoaded(nameof(PvEStoryModePanel)) as PvEStoryModePanel;

    private static List<PvESeriesDataExcelEntity> AllSeries => PvESeriesDataExcelManager.Instance.List;

    public static StoryButtonState GetButtonState(PvESeriesDataExcelEntity series) => series.StateFor(Player);

    public static int GetClearStageCount(PvESeriesDataExcelEntity series) => series.ClearedStages(Player);

    public static bool CheckHasUnlockNewStages() => AllSeries.Exists(static series => StoryModeCharPagePopup.CheckHasUnlockNewStage(series.seiresID));

    /// <returns>False while the tutorial's reward stage waits to be cleared.</returns>
    public static bool CheckGetTutorialReward() => !GameDefinitions.Instance.TUTORIAL_IS_SHOW_TUTORIAL_REWARD
        || PvEStoryModeStageExcelManager.Instance.GetDataByID(GameDefinitions.Instance.TUTORIAL_REWARD_STORY_STAGE_ID) is { } stage
        && Player.hasCompleteCampaign(stage.BattleID);

    /// <returns><c>null</c> if the campaign is no story stage.</returns>
    public static PvESeriesDataExcelEntity? GetCharDataExcelByCampaignId(CampaignExcelEntity? campaign) =>
        PvEStoryModeStageExcelManager.Instance.GetStoryStageByCampaign(campaign?.id) is { } stage
            ? PvESeriesDataExcelManager.Instance.GetDataByID(stage.seriesID)
            : null;

    /// <summary>After a story stage's battle: opens the map with the page of its series.</summary>
    public static void ShowTutorialPopup(CampaignExcelEntity campaign)
    {
        if (GetCharDataExcelByCampaignId(campaign) is not { } series) return;

        // The lobby gets no time to animate the reward, and the next stage may need it.
        PendingBattleGains.Instance.ApplyAll();
        Screens.ShowPanel<PvEStoryModePanel>(() => StoryModeCharPagePopup.Open(series.seiresID));
    }

    public override void OnShow()
    {
        base.OnShow();
        // It also follows a battle's result.
        IgnoreFirstPresses();
        Screens.Hide(nameof(PortraitAndLevelBar));
        Screens.Hide(nameof(NewPlayerDataBarPanel));
        Hint_Slide_Panel.Active = isShow = false;
        hint_counter = 0;
        UpdateCount();
        UpdateMap();
        MoveMapToSpecificStage(ClientDataController.Instance.clientLocalData.lastPVEStorySeriesID);
        Open_DropDownMenu();
    }

    public override void OnPress_SmartphonePrev() => OnClick_BackButton();

    public void UpdateCount()
    {
        txtPermissionCount.Content = StoryPermissions.CountText;
        foreach (var note in hideObjectsWhenHasPermission) note.Active = StoryPermissions.Count < 1;
    }

    public void UpdateMap()
    {
        var series = AllSeries;
        worldMap.SizeDelta = worldMap.SizeDelta with { X = series.Select(static row => row.positionX).DefaultIfEmpty().Max() + 2 * MapMargin };
        mapButtonList.Fill(mapButtonPattern, series, static (button, row) =>
        {
            button.Object.Rect.AnchoredPosition = new(MapMargin + row.positionX, row.positionY);
            button.Init(row, GetButtonState(row));
        });
        entries.Fill(entryPattern, [.. series.OrderBy(static row => !row.CheckUnlock(Player))], static (entry, row) => entry.Init(row, GetButtonState(row)));
        runningCoroutines.Add(StartRoutine(MakingFigures()));
    }

    public void MoveMapToSpecificStage(int seriesID)
    {
        if (PvESeriesDataExcelManager.Instance.GetDataByID(seriesID) is not { } series) return;
        var furthest = Math.Max(0, worldMap.SizeDelta.X - rectTransform.Size.X);
        worldMap.AnchoredPosition = new(-Math.Clamp(series.positionX, 0, furthest), 0);
    }

    public void UpdateMapButtonRedHint(int seriesID) =>
        mapButtonList.FindAll(button => button.seriesID == seriesID).ForEach(static button => button.UpdateRedHint());

    public void Open_DropDownMenu() => ShowDropDown(true);

    public void Close_DropDownMenu() => ShowDropDown(false);

    public void OnClick_DropDownMenu() => ShowDropDown(!dropDown.Active);

    public void UpdateHintSlidePanel(bool isShown)
    {
        isShow = true;
        Hint_Slide_Panel.Active = isShown;
    }

    public void CloseHintSlidePanel() => UpdateHintSlidePanel(false);

    public void OnClick_BackButton() => Screens.ShowPanel<MainPanel>();

    protected override void OnFrameWhileShown()
    {
        if (!isShow && (hint_counter += Clock.FrameTime) >= hint_counter_threshold) UpdateHintSlidePanel(true);
    }

    private void ShowDropDown(bool isShown)
    {
        dropDown.Active = isShown;
        arrow.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, isShown ? -MathF.PI / 2 : MathF.PI / 2);
    }

    /// <summary>One a frame, because a figure is drawn when it is first used.</summary>
    private IEnumerator MakingFigures()
    {
        foreach (var button in mapButtonList.FindAll(static button => button.Object.Active))
        {
            yield return null;
            button.ShowFigure();
        }
    }
}
