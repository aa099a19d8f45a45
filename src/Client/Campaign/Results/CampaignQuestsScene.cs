/*
 * Takes the quests of one campaign through the popup before the battle, the bars during it and the
 * result popup after it. The quest list is built once and shared by the steps, which must run in
 * order because they close or reuse what earlier ones opened.
 */
namespace ZarnGame.Client;

/// <summary>A campaign's quests before, during and after its battle.</summary>
public sealed class CampaignQuestsScene : InterfaceScene
{
    private const string CampaignId = "Campaign03";

    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var campaign = CampaignExcelManager.Instance.GetDataByID(CampaignId)!;
        var quests = InCampaignQuestBase.QuestsOf(campaign, playerIndex: 0);
        var ahead = Manager.GetPopup<PreBattleCampaignPopup>();
        // Filled before it is opened, so the popup never appears with old content.
        ahead.Init(quests, CampaignId);
        Manager.PopupDirectly<PreBattleCampaignPopup>();

        Step("fading", ahead.StartAnim);
        Step("bars", () =>
        {
            Manager.ClosePopupDirectly<PreBattleCampaignPopup>();
            QuestBars.Open(campaign);
            var top = Manager.GetPanel<CampaignMissionPanel>(EUIPanelType.Bar);
            top.Init(campaign);
            top.Anim_ShowPanel();
            QuestBars.Update(quests);
        });
        Step("failed", () =>
        {
            QuestBars.Hide();
            Manager.GetPopup<BattleCampaignResultPopup>().Init(quests, CampaignId);
            Manager.PopupDirectly<BattleCampaignResultPopup>();
        });
        Step("cleared", () =>
        {
            var (result, conclusion) = (Manager.GetPopup<BattleCampaignResultPopup>(), new BattleConclusionContainer());
            SingleFinalRewardData coins = new() { rewardType = FinalRewardType.Money, quantity = 300 };
            conclusion.AddItem(new BattleConclusion_Reward { finalRewardData = new() { rewards = [coins] } });
            // Must be set before Init, which reads the event to build the rewards.
            result.finishBattleEvent = new(conclusion);
            // Passing only the passed quests makes the verdict a success, even if none are left.
            result.Init(quests.FindAll(static quest => quest.IsPassed), CampaignId);
            // The popup is still open from the step before, so its callback is called directly to
            // start the quest animations.
            result.OnShowAnimationOverGai();
        });
        Step("line by line", () => Manager.GetPopup<BattleCampaignResultPopup>().StartAnim());
    }
}
