namespace ZarnGame.Client;

/// <summary>Asks for the setting of the player's room and enters it again.</summary>
/// <param name="enterBattleCallback">Gets the answer of the room, or one that carries only this request's refusal.</param>
public sealed class GetResumeBattleRoomRequestAndResonseHandler(int roomId, string playerKey, Action<EnterBattleRoomResponse>? enterBattleCallback = null)
    : TemplateRequestAndResponseHandler<GetResumeBattleRoomResponse>(callback: null)
{
    public override void Send() => Send(new GetResumeBattleRoomRequest(roomId, playerKey));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        // The room is gone; asking again would only repeat this.
        Player.playerDBEntity!.RoomID = -1;
        if (enterBattleCallback is not null) enterBattleCallback(new EnterBattleRoomResponse(errorCode));
        else EnterBattleRoomRequestAndResponseHandler.TellWhyNot(errorCode);
    }

    protected override void OnSuccess(GetResumeBattleRoomResponse response) =>
        new EnterBattleRoomRequestAndResponseHandler(response.roomSetting!, playerKey, enterBattleCallback).Send();
}
