namespace ZarnGame.Client;

/// <summary>Puts the tournament's button into the lobby.</summary>
internal sealed class KnockoutEntry : LobbyFeature
{
    public override void OnLobbyCreated(MainPanel lobby) => lobby.AddWidget<KnockoutMainButtonPanel>(LobbyPlace.Knockout);
}
