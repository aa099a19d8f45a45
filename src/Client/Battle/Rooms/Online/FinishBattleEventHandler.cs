namespace ZarnGame.Client;

/// <summary>Applies a battle's conclusion to the player's records, keeps its gains for the lobby, and passes it on to the battle for its result.</summary>
public sealed class FinishBattleEventHandler : TemplateEventHandler<FinishBattleEvent>
{
    protected override void Handle(FinishBattleEvent incomeEvent) => Conclude(incomeEvent);

    /// <summary>Also called for a conclusion that arrives inside another event.</summary>
    internal void Conclude(FinishBattleEvent incomeEvent)
    {
        var account = Player.playerDBEntity!;
        var hasSeat = account.RoomID > 0;
        account.RoomID = -1;
        var gains = PendingBattleGains.Instance;
        // This conclusion builds on all that earlier battles have brought.
        gains.ApplyAll();
        ApplyBattleConclusionGOP conclusion = new(incomeEvent.container) { LeavesGainsToLobby = true, OnMissionsProgressed = gains.AddMissions };
        conclusion.execute(Player);
        gains.Add(conclusion);
        if (conclusion.FairFight is { } figures) connectionController.storeDataForFairFightMatchData = figures;
        if (conclusion.JustPassedCampaignID is { } campaign) ClientDataController.Instance.clientLocalData.justPassedCampaignID = campaign;
        if (conclusion.IsFirstOnlineBattle) InstallTrackerManager.Instance.SendFirstOnlineBattleEvent();
        if (incomeEvent.container?.Find<BattleConclusion_Campaign>()?.playerCampaign is { } stage)
            InstallTrackerManager.Instance.SendTutorialCompletionEvent(stage.mission_id, stage.isSuccess);

        var bridge = BattleBridgeController.Instance;
        bridge.OnRecieve_FinishBattleEvent(incomeEvent);
        bridge.NotifyConcluded(incomeEvent);
        // Players leave the room behind their result. One who isn't on the way back to the battle sees none, and could start no other for minutes.
        if (hasSeat && bridge.battleController is not ClientRoomBattleController && BattleFlow.Instance.Place != PlayerPlace.Entering)
            connectionController.SendLeaveBattleRoomRequest();
    }
}
