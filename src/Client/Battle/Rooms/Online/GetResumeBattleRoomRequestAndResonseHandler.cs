namespace ZarnGame.Client;

/// <summary>Asks for the setting of the player's room and enters it again.</summary>
/// <param name="enterBattleCallback">Gets the answer of the room, or one that carries only this request's refusal.</param>
public sealed class GetResumeBattleRoomRequestAndResonseHandler(int roomId, string playerKey, Action<EnterBattleRoomResponse>? enterBattleCallback = null)
    : TemplateRequestAndResponseHandler<GetResumeBattleRoomResponse>(callback: null)
{
    /// <summary>Called instead of entering the room.</summary>
    public Action? OnFound { get; init; }

    /// <summary>A reconnect leads back to the battle by itself.</summary>
    public override bool IsWantedAfterReconnect => OnFound is null;

    public override void Send() => Send(new GetResumeBattleRoomRequest(roomId, playerKey));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (OnFound is not null && errorCode == GameOPResultCode.Disconnect_Disconnect) return;
        // The room is gone; asking again would only repeat this.
        Player.playerDBEntity!.RoomID = -1;
        if (enterBattleCallback is not null) enterBattleCallback(new EnterBattleRoomResponse(errorCode));
        else EnterBattleRoomRequestAndResponseHandler.GiveUp(errorCode);
    }

    protected override void OnSuccess(GetResumeBattleRoomResponse response)
    {
        if (OnFound is not null) OnFound();
        else new EnterBattleRoomRequestAndResponseHandler(response.roomSetting!, playerKey, enterBattleCallback) { BlocksInput = BlocksInput }.Send();
    }
}
