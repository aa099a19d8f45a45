/*
 * Ties a stage's key to the war's controller and derives the rest from the two: the stage's table
 * row, the union's rank and points, and its progress. These properties are worked out at each
 * read, so they follow the controller's data, but the parts on the screen change only when an
 * update method runs. For a stage outside the war they fall back to zero, an empty text or no
 * state. A click hands this object to the stage's popup, which can read the same properties.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One stage of the war, as the own union stands on it. On the map it shows all that; without its parts it only feeds the stage's popup.</summary>
[NeedsRect]
public class TerritoryObject : Component
{
    /// <summary>
    /// Each part may be missing, so the code checks it before use.
    /// </summary>
    public RankMarkGroup? markGroup;
    public PercentageBar? percentageBar;
    public ButtonPrefabScoreUI? scoreBar;
    public RankItemUI? rankItem;
    public SceneObject? rankCloseUI;
    public UnionItemUI? leaderUnionItem;
    public Image? iconImage;
    public Text? titleText;

    /// <summary>Switches the close-race marks of the whole map on or off.</summary>
    [NotCopied] public Action<bool>? ToggleParticleSystem;

    [NotCopied] private TerritoryController? territoryController;

    /// <summary>
    /// It is -1 until SetData sets it together with the controller.
    /// </summary>
    [field: NotCopied] public int StageKey { get; private set; } = -1;

    /// <summary>
    /// True only if the controller also knows the stage; having a controller isn't enough.
    /// </summary>
    public bool HasGotController => StageExcelEntity is not null;

    /// <summary><c>null</c> unless the stage is one of the controller's war.</summary>
    public TerritoryController? Controller => HasGotController ? territoryController : null;

    public TerritoryStageExcelEntity? StageExcelEntity => territoryController?.GetStageExcelEntityByStageKey(StageKey);

    public string TerritoryName => StageExcelEntity?.GetLocalizationStageName() ?? "";

    public string LeaderboardID => StageExcelEntity?.leaderboardId ?? "";

    public TerritoryActivity_RankData? UnionRankData => Controller?.GetSelfUnionStageRecord(StageKey);

    /// <summary>
    /// It is 0 without a record, which RankItemUI shows as a dash.
    /// </summary>
    public int UnionRank => UnionRankData?.rank ?? 0;

    public long CurrentPoint => UnionRankData?.score ?? 0;

    public int MinRewardPoint => Controller?.GetMinRewardPointByStageKey(StageKey) ?? 0;

    /// <summary>
    /// The share of the lowest score that earns a reward: 150 of 200 points give 75, and 300 give
    /// 150, as nothing caps it here. The first check avoids a division by zero on a stage without
    /// such a score.
    /// </summary>
    public float Percentage => MinRewardPoint == 0 || CurrentPoint < 0 ? 0 : CurrentPoint * 100f / MinRewardPoint;

    public long SelfStageScore => Controller?.GetPlayerStageScore(StageKey) ?? 0;

    public TerritoryController.RankState RankState => Controller?.GetRankState(StageKey) ?? TerritoryController.RankState.None;

    public void SetData(TerritoryController controller, int stageKey)
    {
        territoryController = controller;
        StageKey = stageKey;
        UpdateTerritoryData();
    }

    public void UpdateTerritoryData()
    {
        if (StageExcelEntity is not { } stage) return;
        if (iconImage != null) iconImage.Sprite = StaticDataGetter.LoadTerritoryStageIcon(stage.iconName, loadSmallIcon: false);
        if (titleText != null) titleText.Content = TerritoryName;
        if (markGroup != null) markGroup.Toggle(RankState);
        if (rankItem != null) rankItem.SetData(LeaderboardID, UnionRank);
        if (scoreBar != null) scoreBar.SetData(UnionRank, CurrentPoint);
        UpdatePercentageBar();
        ShowRankAreCloseUI(show: true);
        ToggleLeaderUnionItem();
    }

    public void ShowRankAreCloseUI(bool show)
    {
        // Showing brings the mark back only where the state isn't None, so the map can pass true
        // to all its stages.
        if (rankCloseUI != null) rankCloseUI.Active = show && RankState != TerritoryController.RankState.None;
    }

    public void OnClick_ShowObjectPopup() => ShowPopup<TerritoryObjectPopup>();

    public void ShowPopup<T>() where T : TerritoryObjectPopup
    {
        if (!HasGotController) return;
        ToggleParticleSystem?.Invoke(false);
        // Set before the popup opens, so that it can read its stage while it is being shown.
        Screens.GetPopup<T>().territoryObject = this;
        Screens.PopupDirectly<T>();
    }

    public void OnClick_Fight(int CurrentDeckKey) =>
        new StartMatchmakingRequestAndResponseHandler(CurrentDeckKey, EGameMode.UnionTerritoryFight, [$"{Controller?.ActivityKey}", $"{StageKey}"]).Send();

    /// <summary>Past the goal the bar shows the points instead of a percentage.</summary>
    private void UpdatePercentageBar()
    {
        if (percentageBar == null) return;
        percentageBar.displayDigit = 1;
        // At 200 of 200 points the text is "200". Below the goal the delegate is reset to null,
        // since an earlier update may have set one.
        percentageBar.SetTextDelegate(Percentage >= 100 ? () => $"{CurrentPoint}" : null);
        percentageBar.SetPercentage(Percentage);
    }

    private void ToggleLeaderUnionItem()
    {
        if (leaderUnionItem == null) return;
        // Takes the first record only if it has rank 1 and a union; a missing or empty list gives
        // no leader.
        var leader = Controller?.leaderStageRecords.GetValueOrDefault(StageKey) is [{ rank: 1, unionData: { } first }, ..] ? first : null;
        // The leader's key and the own rank come from different records, so either one is enough
        // to tell that the own union leads and to hide the item.
        leaderUnionItem.Object.Active = leader is not null && leader.UnionKey != Player.UnionKey && UnionRank != 1;
        if (leaderUnionItem.Object.Active) leaderUnionItem.SetData(leader!);
    }
}
