namespace ZarnGame.Client;

/// <summary>A record only plays under the rules that it was made with.</summary>
public static class ReplayVersion
{
    /// <summary>The version that this client has named at its login; the server writes it into the records.</summary>
    public static int OfClient => new APKVersion(Player.playerDBEntity?.lastGameVersion).fullIntVersion;

    public static bool IsOfThisVersion(this BattleRecordDBEntity header) => header.version == OfClient;
}
