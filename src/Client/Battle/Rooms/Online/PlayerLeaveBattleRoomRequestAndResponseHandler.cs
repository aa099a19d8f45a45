namespace ZarnGame.Client;

/// <summary>Leaves the room of a played battle. The player is out at once, also if a reconnect brings the old room back meanwhile.</summary>
public sealed class PlayerLeaveBattleRoomRequestAndResponseHandler() : TemplateRequestAndResponseHandler<PlayerLeaveBattleRoomResponse>(callback: null)
{
    public override void Send() => SendAndApply(new PlayerLeaveBattleRoomRequest(dummy: 1), static player => player.playerDBEntity!.RoomID = -1);
}
