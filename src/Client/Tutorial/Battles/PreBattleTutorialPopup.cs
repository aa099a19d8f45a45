using Engine;

namespace ZarnGame.Client;

/// <summary>A tutorial fight's name and quests, shown for a moment. No battle opens it.</summary>
public class PreBattleTutorialPopup : CampaignQuestPopup
{
    [Part] public Text missionName = null!;
    [Part] public Text missionDesc = null!;

    public void Init(List<InCampaignQuestBase> subMissions, string id)
    {
        ShowQuests(subMissions);
        var campaign = CampaignExcelManager.Instance.GetDataByID(id);
        missionName.Content = campaign?.name ?? "";
        missionDesc.Content = campaign?.desc ?? "";
    }
}
