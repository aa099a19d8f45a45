/*
 * Applies the end of a campaign battle to the player's data: it resets the room, hands a final
 * reward to MainPanel and files the campaign's record. The mission chain and the account's
 * tutorial type decide whether the record is stored at once, passed to MainPanel or kept in the
 * local client data.
 */
namespace ZarnGame.Client;

/// <summary>Takes a campaign's record. The tutorial's own campaigns are held back until its screens show them.</summary>
public sealed class FinishCampaignEventHandler : TemplateEventHandler<FinishCampaignEvent>
{
    private const int LobbyTutorialType = 4;

    protected override void Handle(FinishCampaignEvent incomeEvent)
    {
        var (account, chain) = (Player.playerDBEntity!, CampaignMissionChainExcelManager.Instance);
        account.RoomID = -1;
        if (incomeEvent.finalReward is { } reward) Screens.GetPanel<MainPanel>().StoreFinalReward(reward);
        // The room and the reward are dealt with above this exit, so they take effect even without
        // a record.
        if (incomeEvent.campaignDBEntity is not { } record) return;

        if (!chain.GetHasCampaignID(record.mission_id)) Store(record);
        else if (account.tutorialType == LobbyTutorialType) Screens.GetPanel<MainPanel>().SaveCampaignMission(record);
        else if (account.tutorialType == AfterLoginAction.GuidedTutorialType) HandleGuided(record, incomeEvent.fakeNormalFinishBattleEventData);
    }

    private void HandleGuided(PlayerCampaignDBEntity record, FinishBattleEvent? conclusion)
    {
        var campaign = CampaignExcelManager.Instance.GetDataByID(record.mission_id);
        if (campaign is { IsLikeNormalBattle: true })
        {
            // Stored before Conclude, so that the conclusion runs with the record already in
            // place.
            Store(record);
            if (conclusion is not null) new FinishBattleEventHandler().Conclude(conclusion);
        }
        else if (campaign is { IsTutorial: true })
        {
            var first = CampaignMissionChainExcelManager.Instance.GetTutorialByTypeAndFightLineAndOrder(AfterLoginAction.GuidedTutorialType, 0, 0);
            if (first?.campaignId == record.mission_id && !Player.HasFlag(GameDefinitions.Instance.SKIP_BATTLE_TUTORIAL_FLAG)) Store(record);
            else ClientDataController.Instance.clientLocalData.finishTutorialStage = record;
        }
    }

    /// <summary>
    /// Creates the collection on first use. A later record with the same mission_id replaces the
    /// earlier one.
    /// </summary>
    private void Store(PlayerCampaignDBEntity record) => (Player.campaignDBEntity ??= [])[record.mission_id] = record;
}
