/*
 * Shows one campaign's title, rival, quests and reward, and requests its battle.
 * BattleCampaignPanel owns two of these and calls ShowRightPanel on them; the campaign is
 * remembered in usingCampaign, which both the panel's slide and OnClick_GoBattle read later.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The detail side of the <see cref="BattleCampaignPanel"/>, with the button that starts the battle.</summary>
[NeedsRect]
public class SingleBattleCampaignSubPanelObject : Component
{
    [Part] public SingleBattleMissionObject singleSubMissionTemplate = null!;
    [Part] public MissionRewardItem rewardTempate = null!;
    [Part] public Text rightTitle = null!;
    [Part] public Image rightTitleIcon = null!;
    [Part] public Text clearMark = null!;
    [Part] public Text rewardHint = null!;
    [Part] public Image rewardCheckMark = null!;
    [Part] private Image rival = null!;
    [NotCopied] public CampaignExcelEntity? usingCampaign;
    [NotCopied] private readonly List<SingleBattleMissionObject> missions = [];
    [NotCopied] private readonly List<MissionRewardItem> rewards = [];

    public void ShowRightPanel(CampaignExcelEntity campaign)
    {
        usingCampaign = campaign;
        rightTitleIcon.Sprite = StaticDataGetter.LoadUICardSprite(campaign.TitleIcon);
        rightTitle.Content = campaign.desc;
        // A campaign without a custom fight or an enemy in it yields -1. The rival is hidden for
        // that and for 0, and no sprite is loaded.
        var hero = campaign.CustomFightExcel?.CustomFightPlayerExcel_Enemy?.CharId ?? -1;
        rival.Object.Active = hero > 0;
        if (hero > 0) rival.Sprite = StaticDataGetter.LoadUIVSChar(hero, "", out _);
        var isCleared = Player.hasCompleteCampaign(campaign.id);
        missions.Fill(singleSubMissionTemplate, InCampaignQuestBase.QuestsOf(campaign, 0), (line, quest) =>
        {
            line.SetDataAtPopup(quest.mission);
            // The marks follow the whole campaign's cleared state, not the single quest, so the
            // lines are either all checked or all unchecked.
            line.checkMark.Object.Active = isCleared;
        });
        rewards.Fill(rewardTempate, campaign.DrawReward(), static (item, content) => item.SetData(content));
        rewardCheckMark.Object.Active = clearMark.Object.Active = rewardHint.Object.Active = isCleared;
    }

    public void OnClick_GoBattle()
    {
        // Needs a logged-in player and an earlier ShowRightPanel call, since usingCampaign is read
        // without a null check.
        var deck = Player.KeyOrFirstDeck(Player.playerDBEntity!.LastUsedDeckID, EDeckType.Normal);
        new StartMatchmakingRequestAndResponseHandler(deck, EGameMode.BattleCampaign, [usingCampaign!.id]).Send();
    }
}
