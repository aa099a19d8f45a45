namespace ZarnGame;

/// <summary>Follows a campaign battle's quests. In other battles there are none, and it does nothing.</summary>
public class BattleCampaignManager
{
    public int playerIndex;
    public string campaignID = "";
    /// <summary>What the rules see.</summary>
    public List<InCampaignQuestBase> subQuests = [];
    /// <summary>What the player has seen happen.</summary>
    public List<InCampaignQuestBase> subQuestsForUI = [];

    /// <returns>Whether there is such a campaign.</returns>
    public bool SetCampaignData(string campaignId, int playerIndex) => throw new NotImplementedException();

    public void HandleDisplayAction(DisplayActionBase da)
    {
        if (subQuests.Count > 0) throw new NotImplementedException();
    }

    public void HandleDisplayActionForUI(DisplayActionBase da)
    {
        if (subQuestsForUI.Count > 0) throw new NotImplementedException();
    }

    public bool IsPassCampaignQuest() =>
        subQuests.Count > 0 && subQuests.TrueForAll(static quest => quest.IsPassCampaignQuest() == EBattleCampaignState.Success);
}
