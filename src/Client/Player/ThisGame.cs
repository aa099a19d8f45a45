namespace ZarnGame.Client;

/// <summary>What every file of the client can name without more ado: a global <c>using static</c> names this class.</summary>
public static class ThisGame
{
    /// <summary>Who plays at this device.</summary>
    public static PlayerData Player => ClientDataController.Instance.fromServerData.playerData;

    public static OverlapUIManager Screens => OverlapUIManager.Instance;
}
