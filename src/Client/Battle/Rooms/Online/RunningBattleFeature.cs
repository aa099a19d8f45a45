namespace ZarnGame;

/// <summary>Takes a player who reaches the lobby while still seated in a room back into it, so that closing the program loses no battle.</summary>
internal sealed class RunningBattleFeature : LobbyFeature
{
    public override void OnShowOver(MainPanel lobby)
    {
        if (Player.playerDBEntity is not { RoomID: > 0 and var roomId } || ConnectionController.Instance.IsStartAwaited) return;
        Screens.GetPopup<ResumingGamePanel>().SetRoomID(roomId);
    }
}
