namespace ZarnGame;

/// <summary>What the server has sent since the player logged in.</summary>
public class FromServerData
{
    /// <summary>Each full load puts a new one in its place.</summary>
    public PlayerData playerData = new();
}
