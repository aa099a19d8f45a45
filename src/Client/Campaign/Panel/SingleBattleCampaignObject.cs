/*
 * Shows one campaign of the list with its reward, check mark and lock, and passes presses back to
 * the BattleCampaignPanel. SetData does all the work and is run again on each refresh, so the
 * marks follow the player's records and the panel's chosen index.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A campaign in the list. One that isn't open yet is grey and ignores presses.</summary>
[NeedsRect]
public class SingleBattleCampaignObject : Component
{
    [Part] public Text title = null!;
    [Part] public Image checkMark = null!;
    [Part] public MissionRewardItem rewardTemplate = null!;
    [Part] public ButtonAnimationComponent_Campaign button = null!;
    [Part] private SceneObject chosenMark = null!;
    [Part] private SceneObject lockMark = null!;
    [NotCopied] private readonly List<MissionRewardItem> rewards = [];
    [NotCopied] private Action? Click_Callback;

    public void SetData(CampaignExcelEntity campaign, int campaignIndex, BattleCampaignPanel battleCampaignPanel)
    {
        var player = Player;
        var isOpen = campaign.IsOpenFor(player);
        title.Content = campaign.name;
        checkMark.Object.Active = player.hasCompleteCampaign(campaign.id);
        lockMark.Active = !isOpen;
        chosenMark.Active = campaignIndex == battleCampaignPanel.rememberClickIndex;
        rewards.Fill(rewardTemplate, campaign.DrawReward(), static (item, content) => item.SetData(content));
        button.SetInteractableAndGrey(isOpen);
        // Captures the campaign and its list position for the panel. With null for a locked
        // campaign, OnClick does nothing, whatever the button's own state.
        Click_Callback = isOpen ? () => battleCampaignPanel.OnClick_SubMission(campaign, campaignIndex) : null;
    }

    public void OnClick() => Click_Callback?.Invoke();
}
