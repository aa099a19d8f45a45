using Engine;

namespace ZarnGame.Client;

// The way out of a campaign battle.
public partial class BattleBridgeController
{
    /// <summary>The campaign whose result is on the screen after its battle has been taken away.</summary>
    [NotCopied] private CampaignExcelEntity? finishedCampaign;

    /// <summary>Leaves the usual result of a chosen campaign: for the outcome of its quests if it has some to show, else for its story page.</summary>
    /// <returns>False if the battle is left like any other.</returns>
    public bool TryLeaveCampaign(BattleResultPopup result)
    {
        if (battleController is not ClientCustomizedBattleController { battleSetting.gameMode: EGameMode.BattleCampaign } battle
            || battle.campaignController is not { hasData: true, campaignExcel: { } campaign, subQuests: var quests }) return false;
        var hasGoals = quests.Exists(static quest => quest.mission.ruleType != EMissionRuleType.WinBattle_InCampaignQuest);
        if (!hasGoals && PvEStoryModePanel.GetCharDataExcelByCampaignId(campaign) is null) return false;

        finishedCampaign = campaign;
        FinishBattlePreTo();
        if (!hasGoals) LeaveCampaign(result, battle.campaignController.IsPassCampaignQuest());
        else Manager.ClosePopupDirectly(result.GetType(), () =>
        {
            Manager.GetPopup<BattleCampaignResultPopup>().Init(quests, campaign.id);
            Manager.PopupDirectly<BattleCampaignResultPopup>();
        });
        return true;
    }

    public void FinishBattleCampaign(bool isSuccess) => LeaveCampaign(Manager.GetPopup<BattleCampaignResultPopup>(), isSuccess);

    /// <summary>Closes a campaign's result for the lobby, and goes on to the page of its series if it is a story stage.</summary>
    public void LeaveCampaign(UIPopupBase result, bool isSuccess)
    {
        var campaign = battleController?.campaignController.campaignExcel ?? finishedCampaign;
        finishedCampaign = null;
        FinishBattlePreTo();
        ReturnToLobby(result, Manager.LoadComebackUIPanelButOnlyShowMain, () =>
        {
            if (campaign is not null && ReturnsToStory(campaign, isSuccess)) PvEStoryModePanel.ShowTutorialPopup(campaign);
        });
    }

    private static bool ReturnsToStory(CampaignExcelEntity campaign, bool isSuccess)
    {
        var (settings, line) = (GameDefinitions.Instance, Account.tutorialFightLine);

        // A chest that was won opens in the lobby.
        if (Player.ChestBeingOpened is not null) return false;
        if (campaign.IsTutorial)
        {
            if (Account.tutorialType != AfterLoginAction.GuidedTutorialType) return false;
            if (line == settings.TUTORIAL_LINE_VER_1_0_Old && Player.IsInFourCardTutorialVersion) return false;
            if (line != settings.TUTORIAL_LINE_VER_1_0_Old && campaign.id == settings.TUTORIAL_FIRST_BATTLE_ID_IN_ANGEL) return !isSuccess;
        }
        var first = CampaignMissionChainExcelManager.Instance.GetTutorialByTypeAndFightLineAndOrder(Account.tutorialType, line, order: 0);
        return first?.campaignId != campaign.id || Player.HasFlag(settings.SKIP_BATTLE_TUTORIAL_FLAG);
    }
}
