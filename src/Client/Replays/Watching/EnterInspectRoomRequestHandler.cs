namespace ZarnGame.Client;

/// <summary>Enters a room as a spectator and shows its battle.</summary>
public sealed class EnterInspectRoomRequestHandler(
    ZezBattleRoomSetting? roomSetting, string? watcheePlayerKey, Action<EnterInspectRoomResponse>? callback = null)
    : TemplateRequestAndResponseHandler<EnterInspectRoomResponse>(callback)
{
    internal const float MessageTime = 1.5f;

    /// <summary>The watched battle that has lost step; <c>null</c> for a first entry.</summary>
    public ClientInspectBattleController? Replaces { get; init; }

    private static BattleBridgeController Bridge => BattleBridgeController.Instance;

    public override bool BlocksInput => true;

    /// <summary>The server forgets a spectator when its connection ends.</summary>
    public override bool IsWantedAfterReconnect => false;

    public override void Send()
    {
        if (roomSetting is null || string.IsNullOrEmpty(watcheePlayerKey))
        {
            ErrorHandle(GameOPResultCode.NotExcute);
            return;
        }
        MPClientWrapperBase.Instance.UseRoomServer(roomSetting);
        SendToRoom(new EnterInspectRoomRequest(roomSetting.roomId, watcheePlayerKey, ClientBattleControllerBase.OwnKey));
    }

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (Replaces is not null && Bridge.battleController == Replaces) Bridge.QuickLeaveWatchingMode();
        Screens.ShowErrorMessage(errorCode, MessageTime);
    }

    protected override void OnSuccess(EnterInspectRoomResponse response)
    {
        if (response.roomSetting?.battleSetting is not { playerInfoList.Count: > 0 })
        {
            ErrorHandle(GameOPResultCode.BattleRoom_CannotInspect);
            return;
        }
        // The spectator may have left while they were entering again.
        if (Replaces is null || Bridge.battleController == Replaces) Bridge.InspectBattle(response, watcheePlayerKey!);
    }
}
