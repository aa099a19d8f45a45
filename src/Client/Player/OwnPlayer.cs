namespace ZarnGame.Client;

/// <summary>Every file of the client can write <c>Player</c> for the player of this game: a global <c>using static</c> names this class.</summary>
public static class OwnPlayer
{
    public static PlayerData Player => ClientDataController.Instance.fromServerData.playerData;
}
