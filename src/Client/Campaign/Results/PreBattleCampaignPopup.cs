/*
 * Fills the popup that introduces a campaign's quests; the base class supplies the lines and the
 * fade steps. Init must run before the popup is shown.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A campaign's quests and first reward, shown for a moment. No battle opens it.</summary>
public class PreBattleCampaignPopup : CampaignQuestPopup
{
    [Part] public MissionRewardItem rewardTemplate = null!;
    [Part] public SceneObject rewardPanel = null!;
    [NotCopied] private readonly List<MissionRewardItem> rewards = [];

    public void Init(List<InCampaignQuestBase> quests, string campaignID)
    {
        ShowQuests(quests);
        var reward = CampaignExcelManager.Instance.GetDataByID(campaignID)?.DrawReward() ?? [];
        // The panel stays hidden if the campaign is unknown, has no reward or is already cleared.
        rewardPanel.Active = reward.Count > 0 && !Player.hasCompleteCampaign(campaignID);
        rewards.Fill(rewardTemplate, reward, static (item, content) => item.SetData(content));
    }
}
