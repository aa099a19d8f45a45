namespace ZarnGame;

/// <summary>A simpler feeder than <see cref="BattleCampaignManager"/>: all quests see every action and its direct sub-actions. No battle uses it.</summary>
public class BattleMedalManager
{
    public bool hasData;
    public int playerIndex;
    public string campaignID = "";
    public CampaignExcelEntity? campaignExcel = new();
    public List<InCampaignQuestBase> subQuests = [];

    /// <returns>Whether there is such a campaign. If not, the previous quests stay.</returns>
    public bool SetCampaignData(string campaignID, int playerIndex)
    {
        this.campaignID = campaignID;
        this.playerIndex = playerIndex;
        campaignExcel = CampaignExcelManager.Instance.GetDataByID(campaignID);
        if (campaignExcel != null) subQuests = InCampaignQuestBase.QuestsOf(campaignExcel, playerIndex);
        return hasData = campaignExcel != null;
    }

    public void HandleDisplayAction(DisplayActionBase da)
    {
        foreach (var quest in subQuests)
            foreach (var action in (da.mSubActions ?? []).Prepend(da)) quest.HandleDisplayAction(action);
    }

    public bool IsPassCampaignQuest() => InCampaignQuestBase.AreAllPassed(subQuests);

    public List<SingleFinalRewardData> getReward() => [];

    public bool SuccessCampaign() => true;
}
