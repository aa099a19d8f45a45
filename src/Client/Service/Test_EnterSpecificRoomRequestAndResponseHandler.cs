/*
 * Sends a room id and a player key, and on success moves the client into that room. OnSuccess
 * drops an answer that is incomplete, not accepted or for a campaign mode. It then points the
 * client at the room's server and hands over to the battle bridge.
 */
namespace ZarnGame.Client;

/// <summary>For testers: enters any room, in the seat of any of its players.</summary>
public sealed class Test_EnterSpecificRoomRequestAndResponseHandler(string playerKey, int roomid, Action<Test_EnterSpecificRoomResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_EnterSpecificRoomResponse>(callback)
{
    public override void Send() => Send(new Test_EnterSpecificRoomRequest(roomid, playerKey));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowLifeTimeMessage(errorCode.getDisplayString());

    protected override void OnSuccess(Test_EnterSpecificRoomResponse response)
    {
        if (response is not { resumeData: { } resume, roomSetting: { } room } || !Accept(resume.resumeType)) return;
        var setting = room.battleSetting;
        if (setting.gameMode is EGameMode.BattleCampaign or EGameMode.BattleCampaignAsPVP) return;
        MPClientWrapperBase.Instance.UseRoomServer(room);
        var bridge = BattleBridgeController.Instance;
        // A room at its pre-start goes through the same event as a found match; any other accepted
        // state resumes the battle with the seat of playerKey.
        if (resume.resumeType == GameOPResultCode.EnterRoom_AtPreStart) bridge.OnRecieve_StartMatchmakingEvent(new(GameOPResultCode.Success, room));
        else bridge.Resume1v1Battle(resume, setting, ClientRoomBattleController.ForGameMode(setting.gameMode), playerKey);
    }
}
