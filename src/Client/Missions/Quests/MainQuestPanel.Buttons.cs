/*
 * Builds and refills the chest's button and the list of gifts and daily missions, and marks the
 * chosen one. UpDateQuest runs CreateQuestButton first and ShowRightPanel afterwards, which sets
 * showPanel and shownMissionKey before MarkSelection reads them. Refilled buttons get new click
 * actions, bound to the missions of that moment.
 */
using Engine;

namespace ZarnGame.Client;

// The chest's button and the list on the left. Buttons are created on first need and then reused.
public partial class MainQuestPanel
{
    [Part] public RectTransform questListTrans = null!;
    [Part] public RectTransform topMissionChest = null!;
    [NotCopied] public MissionChestButton? missionChestButton;
    [NotCopied] public DailyFreeButton? dailyFreeButton;
    [NotCopied] public readonly List<DailyNormalButton> dailyNormalButtons = [];
    [NotCopied] public DailyNormalWaitButton? dailyNormalWaitButton;

    private static T Create<T>(string template, Transform parent) where T : QuestButtonBase =>
        SceneObject.Instantiate(StaticDataGetter.LoadQuestButton(template), parent).GetComponent<T>()!;

    private void CreateQuestButton()
    {
        UpdateChestButton();
        if (dailyFreeButton == null) dailyFreeButton = Create<DailyFreeButton>(nameof(EMissionType.DailyFree), questListTrans);
        dailyFreeButton.SetData(MissionsOf(EMissionType.DailyFree), () => OnClick_ShowRightPanel(EMissionType.DailyFree, null));

        var daily = MissionsOf(EMissionType.DailyNormal).Values.ToList();
        while (dailyNormalButtons.Count < daily.Count) dailyNormalButtons.Add(Create<DailyNormalButton>(nameof(EMissionType.DailyNormal), questListTrans));
        foreach (var (index, button) in dailyNormalButtons.Index())
        {
            // Surplus buttons are hidden, not destroyed: with 3 buttons and 2 missions, index 2 is
            // switched off and waits for a later mission.
            button.Object.Active = index < daily.Count;
            if (index < daily.Count) button.SetData(daily[index], () => OnClick_ShowRightPanel(EMissionType.DailyNormal, daily[index]));
        }

        if (dailyNormalWaitButton == null) dailyNormalWaitButton = Create<DailyNormalWaitButton>("DailyNormalWait", questListTrans);
        // An unknown limit is null, and comparing with null gives false, so the wait button is
        // then hidden.
        dailyNormalWaitButton.Object.Active = daily.Count < Player.GetPlayerLevelUpExcelData()?.maxNormalMissionCount;
        // Daily buttons created later land behind this one, so it is moved again: with 3 of them,
        // index 4 comes after the free button and the three.
        dailyNormalWaitButton.Transform.SiblingIndex = dailyNormalButtons.Count + 1;
    }

    private void UpdateChestButton()
    {
        if (MissionsOf(EMissionType.MissionChest).Values.FirstOrDefault() is not { } mission) return;
        // A new button is filled even under useDelayRefresh, since it has no data yet.
        if (missionChestButton == null) missionChestButton = Create<MissionChestButton>(nameof(EMissionType.MissionChest), topMissionChest);
        else if (useDelayRefresh) return;
        // A running fill would otherwise go on overwriting the bar that SetData sets.
        missionChestButton.StopDelaySetData();
        missionChestButton.SetData(mission, () => OnClick_ChestInfoPanel(mission));
    }

    private void MarkSelection()
    {
        if (dailyFreeButton != null) dailyFreeButton.selection.Active = showPanel == EMissionType.DailyFree;
        foreach (var button in dailyNormalButtons) button.selection.Active = button.mission?.Key == shownMissionKey;
    }
}
