namespace ZarnGame;

// What comes after the battle.
public partial class ClientBattleControllerBase
{
    /// <summary>The screen that tells how the battle ended; none for battles that simply stop.</summary>
    /// <param name="hasLeft">The player at this device left before the end.</param>
    protected internal virtual IBattleResult? GetResult(bool hasLeft) => null;

    /// <summary>The server has been silent for too long.</summary>
    protected internal virtual void LoseConnection(int code, string reason) { }
}
