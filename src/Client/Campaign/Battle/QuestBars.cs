namespace ZarnGame.Client;

/// <summary>The battle's way to whichever of the two quest bars its campaign uses.</summary>
public static class QuestBars
{
    private static IEnumerable<BattleMissionPanel> Loaded =>
        ((string[])[nameof(BattleMissionPanel), nameof(CampaignMissionPanel)]).Select(Screens.FindLoaded).OfType<BattleMissionPanel>();

    /// <summary>The left bar comes in at once, and so does the top bar unless a lesson decides when to show it.</summary>
    public static void Open(CampaignExcelEntity? campaign) => Open(campaign, passedQuests: 0, explainsQuest: true);

    /// <summary>Opens the bar of a resumed battle with the progress that the rules have counted.</summary>
    public static void Resume(BattleCampaignManager quests)
    {
        if (!quests.hasData) return;
        quests.CopyQuestDataForUI();
        Open(quests.campaignExcel, quests.GetLastUIFinishedMissionIndex() + 1, explainsQuest: false);
        Update(quests.subQuestsForUI);
    }

    public static void Update(List<InCampaignQuestBase> quests)
    {
        foreach (var bar in Loaded) bar.UpdateMissionProgress(quests);
    }

    /// <summary>Whether the campaign's quests are listed at the left, not one after the other at the top.</summary>
    public static bool HasList(CampaignExcelEntity? campaign) =>
        campaign is { missionShownType: EMissionShownType.LeftMissionPanel, ShowSubMissionPanel: true };

    public static void Hide()
    {
        foreach (var bar in Loaded) bar.Anim_HidePanel();
    }

    private static void Open(CampaignExcelEntity? campaign, int passedQuests, bool explainsQuest)
    {
        foreach (var stale in Loaded) stale.Forget();
        if (campaign is { missionShownType: EMissionShownType.TopMissionPanel })
        {
            var bar = Screens.GetPanel<CampaignMissionPanel>(EUIPanelType.Bar);
            bar.Init(campaign);
            bar.SkipTo(passedQuests);
            if (campaign.IsTutorial) return;
            bar.ShowMissionAnim = explainsQuest;
            bar.Anim_ShowPanel();
        }
        else if (campaign is { ShowSubMissionPanel: true })
        {
            var bar = Screens.GetPanel<BattleMissionPanel>(EUIPanelType.Bar);
            bar.Init(campaign);
            bar.Anim_ShowPanel();
        }
    }
}
