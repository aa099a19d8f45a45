namespace ZarnGame;

internal sealed class ReplayLobbyButton : LobbyFeature
{
    public override string ButtonId => "replay";

    public override void OnClick() => Screens.Popup<NewReplayListPopup>();
}
