/*
 * Shows the rewards of the war's stages, one stage per tab. Open brings up the popup and calls
 * SetData, which builds the tabs and chooses the stage to begin with. SetShowPage then marks its
 * tab and fills the basic reward and one row per range of ranks, both now and on each tab click.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One tab for each stage, with its basic reward and the rewards of every range of ranks.</summary>
public class TerritoryRewardInformationPopup : UIPopupBase
{
    [Part] public TabButtonInUnion tabPattern = null!;
    [Part] public BasicRewardUI basicRewardUI = null!;
    [Part] public ScrollView scrollRect = null!;
    [Part] public TerritoryLeaderboardRewardRowUI rowPattern = null!;

    [NotCopied] private readonly List<TabButtonInUnion> tabs = [];
    [NotCopied] private readonly List<TerritoryLeaderboardRewardRowUI> rows = [];
    [NotCopied] private List<TerritoryStageExcelEntity> StageList = [];

    /// <param name="stage"><c>null</c> opens the first stage's tab.</param>
    public static void Open(TerritoryStageExcelEntity? stage)
    {
        if (Screens.PopupDirectly<TerritoryRewardInformationPopup>() is { } popup) popup.SetData(TerritoryController.Instance, stage);
    }

    public void SetData(TerritoryController controller, TerritoryStageExcelEntity? shown)
    {
        StageList = [.. controller.StageExcelEntities.Values];
        tabs.Fill(tabPattern, StageList, (tab, stage) =>
            tab.Init(_ => SetShowPage(stage), stage.GetLocalizationStageName(), $"Sprite/GuildBattle/{stage.iconName}_icon"));
        // A null or a stage that is not in the list falls back to the first one; without stages no
        // page is set.
        if ((StageList.Find(stage => stage == shown) ?? StageList.FirstOrDefault()) is { } first) SetShowPage(first);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<TerritoryRewardInformationPopup>();

    private void SetShowPage(TerritoryStageExcelEntity shown)
    {
        // Pairs by position, so StageList must be replaced together with the tabs.
        foreach (var (tab, stage) in tabs.Zip(StageList)) tab.Toggle(stage == shown);
        // No goal is passed, so the default of -1 makes the row show the table's value.
        basicRewardUI.SetData(shown);
        rows.Fill(
            rowPattern, [.. LeaderboardRangeExcelManager.Instance.GetExcelList(shown.leaderboardId)?.Values ?? []], static (row, range) => row.SetRow(range));
        // The position reached on the former tab is not kept.
        scrollRect.VerticalPosition = 1;
    }
}
