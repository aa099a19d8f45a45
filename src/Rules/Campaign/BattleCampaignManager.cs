namespace ZarnGame;

/// <summary>
/// Follows a campaign battle's quests; in other battles it does nothing. It keeps them twice: the rules' set decides the battle, and the
/// screen's set sees each action only when it has been shown.
/// </summary>
public class BattleCampaignManager
{
    public bool hasData;
    public int playerIndex;
    public string campaignID = "";

    /// <summary>An empty row until <see cref="SetCampaignData"/>; then <c>null</c> if the id has no row.</summary>
    public CampaignExcelEntity? campaignExcel = new();

    public List<InCampaignQuestBase> subQuests = [];
    public List<int> currentWorkingQuestIndexes = [];
    public List<InCampaignQuestBase> subQuestsForUI = [];
    public List<int> currentWorkingQuestIndexesForUI = [];

    /// <returns>Whether there is such a campaign.</returns>
    public bool SetCampaignData(string campaignId, int playerIndex)
    {
        campaignID = campaignId;
        this.playerIndex = playerIndex;
        campaignExcel = CampaignExcelManager.Instance.GetDataByID(campaignId);
        if (campaignExcel == null) return hasData = false;
        subQuests = InCampaignQuestBase.QuestsOf(campaignExcel, playerIndex);
        ReplenishCurrentQuest();
        CopyQuestDataForUI();
        return hasData = true;
    }

    public void HandleDisplayAction(DisplayActionBase da)
    {
        if (Feed(subQuests, currentWorkingQuestIndexes, da)) ReplenishCurrentQuest();
    }

    public void HandleDisplayActionForUI(DisplayActionBase da)
    {
        if (Feed(subQuestsForUI, currentWorkingQuestIndexesForUI, da)) ReplenishCurrentQuestForUI();
    }

    public List<InCampaignQuestBase> GetCurrentWorkingQuest() => currentWorkingQuestIndexes.ConvertAll(index => subQuests[index]);

    public List<InCampaignQuestBase> GetCurrentWorkingQuestForUI() => currentWorkingQuestIndexesForUI.ConvertAll(index => subQuestsForUI[index]);

    public void ReplenishCurrentQuest() => currentWorkingQuestIndexes = WorkingSetOf(subQuests);

    public void ReplenishCurrentQuestForUI() => currentWorkingQuestIndexesForUI = WorkingSetOf(subQuestsForUI);

    /// <summary>Whether there are quests and all of them are passed, which wins the battle.</summary>
    public bool IsPassCampaignQuest() => InCampaignQuestBase.AreAllPassed(subQuests);

    /// <summary>Whether a finished battle clears the campaign. Without quests, winning does.</summary>
    public bool IsCleared(bool hasWon) => subQuests.Count == 0 ? hasWon : IsPassCampaignQuest();

    /// <summary>Brings the screen's set level with the rules' set, as after a resume.</summary>
    public void CopyQuestDataForUI()
    {
        subQuestsForUI = subQuests.ConvertAll(static quest => quest.Clone());
        ReplenishCurrentQuestForUI();
    }

    /// <returns>The index of the last of the leading quests that the player has seen passed; -1 if the first is still open.</returns>
    public int GetLastUIFinishedMissionIndex() => subQuestsForUI.TakeWhile(static quest => quest.IsPassed).Count() - 1;

    /// <summary>Quests themselves give nothing; the campaign's pool is paid with the battle's conclusion.</summary>
    public List<SingleFinalRewardData> getReward() => [];

    public bool SuccessCampaign() => true;

    private List<int> WorkingSetOf(List<InCampaignQuestBase> quests) =>
    [
        .. Enumerable.Range(0, quests.Count)
            .Where(index => campaignExcel?.missionShownType != EMissionShownType.TopMissionPanel || !quests[index].IsPassed)
            .Take(campaignExcel?.simultaneousMissionCount ?? 0),
    ];

    /// <returns>False if no quest has seen the action.</returns>
    private bool Feed(List<InCampaignQuestBase> quests, List<int> working, DisplayActionBase da)
    {
        if (working.Count == 0 || campaignExcel == null || da.turn < campaignExcel.missionStartTurn) return false;
        foreach (var index in working) FeedWithSubActions(quests[index], da);
        return true;
    }

    private static void FeedWithSubActions(InCampaignQuestBase quest, DisplayActionBase da)
    {
        quest.HandleDisplayAction(da);
        foreach (var sub in da.mSubActions ?? []) FeedWithSubActions(quest, sub);
    }
}
