namespace ZarnGame.Client;

/// <summary>The tab that leads back to the lobby.</summary>
internal sealed class LobbyTab : LobbyFeature
{
    public override string ButtonId => "lobby";

    public override void OnClick() => Screens.ShowPanel<MainPanel>();
}
