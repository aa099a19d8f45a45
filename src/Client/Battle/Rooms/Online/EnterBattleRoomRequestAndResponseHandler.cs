namespace ZarnGame.Client;

/// <summary>Enters a battle room, and starts its battle or resumes it.</summary>
public sealed class EnterBattleRoomRequestAndResponseHandler(ZezBattleRoomSetting room, string playerKey, Action<EnterBattleRoomResponse>? callback = null)
    : TemplateRequestAndResponseHandler<EnterBattleRoomResponse>(callback)
{
    public override void Send()
    {
        MPClientWrapperBase.Instance.UseRoomServer(room);
        SendToRoom(new EnterBattleRoomRequest(room.roomId, room.password, playerKey));
    }

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (errorCode is GameOPResultCode.EnterRoom_RoomCannotResume or GameOPResultCode.EnterRoom_RoomIsNotExist) Player.playerDBEntity!.RoomID = -1;
        GiveUp(errorCode);
    }

    /// <summary>The player stays where they are, and is told why.</summary>
    internal static void GiveUp(GameOPResultCode reason)
    {
        MatchSearch.End();
        // A battle that ends without a result is worth a popup, which also has room for the reason.
        if (reason == GameOPResultCode.EnterRoom_RoomCannotResume) Screens.Tell(reason.getDisplayString());
        else Screens.ShowLifeTimeMessage(reason.getDisplayString());
    }

    protected override void OnSuccess(EnterBattleRoomResponse response)
    {
        if (!Accept(response.resumeData?.resumeType ?? GameOPResultCode.EnterRoom_RoomIsNotExist)) return;
        var entered = response.roomSetting ?? room;
        var (bridge, setting) = (BattleBridgeController.Instance, entered.battleSetting);
        Player.playerDBEntity!.RoomID = setting.roomId;
        if (response.resumeData!.resumeType == GameOPResultCode.EnterRoom_RunningWithPIA)
        {
            var battle = ClientRoomBattleController.ForGameMode(setting.gameMode);
            bridge.Resume1v1Battle(response.resumeData, setting, battle);
            // The controller counts from now, but the result shows how long the whole battle took.
            battle.startTime = entered.battleStartTime;
        }
        else if (setting.gameMode is EGameMode.BattleCampaign or EGameMode.BattleCampaignAsPVP or EGameMode.FirstTutorial)
        {
            RememberStorySeries(setting.targetCampaignId);
            bridge.StartCampaignBattle(setting);
        }
        else bridge.OnRecieve_StartMatchmakingEvent(new StartMatchmakingEvent(GameOPResultCode.Success, entered));
    }

    private static void RememberStorySeries(string? campaignId)
    {
        if (PvEStoryModeStageExcelManager.Instance.GetStoryStageByCampaign(campaignId) is not { } stage) return;
        var data = ClientDataController.Instance;
        data.clientLocalData.lastPVEStorySeriesID = stage.seriesID;
        data.clientLocalData.SetToPlayerPref();
        data.UpdatePlayerSettingToServer();
    }
}
