namespace ZarnGame.Client;

/// <summary>Finds the battle that a player is in, and goes on to enter it as a spectator.</summary>
public sealed class GetInspectRoomRequestAndResponseHandler(string playerID, Action<GetInspectRoomResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetInspectRoomResponse>(callback)
{
    public override bool BlocksInput => true;

    public override void Send() => Send(new GetInspectRoomRequest(playerID));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, EnterInspectRoomRequestHandler.MessageTime);

    protected override void OnSuccess(GetInspectRoomResponse response) => new EnterInspectRoomRequestHandler(response.roomSetting, playerID).Send();
}
