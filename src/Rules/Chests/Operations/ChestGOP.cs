namespace ZarnGame;

/// <summary>An operation on one of the player's chests.</summary>
public abstract class ChestGOP(int chestKey) : GameOPBase
{
    public int chestKey { get; } = chestKey;

    /// <summary>Set by a successful check.</summary>
    public ChestDBEntity chestToOpen { get; private set; } = null!;

    protected virtual GameOPResultCode NotFound => GameOPResultCode.CantFindChestError;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerChest?.GetValueOrDefault(chestKey) is not { mainExcel: not null } chest || chest.PlayerKey != KeyOf(playerData)) return NotFound;
        chestToOpen = chest;
        return Check(playerData, chest);
    }

    protected abstract GameOPResultCode Check(PlayerData playerData, ChestDBEntity chest);

    /// <summary>Moves the chests that are queued behind this one forward by the time that it has saved.</summary>
    protected void CheckReservedChestAndUpdateIt(PlayerData playerData, TimeSpan shift)
    {
        foreach (var other in playerData.playerChest!.Values)
        {
            // A chest whose turn came while the request was under way has to move as well, so this doesn't ask IsQueued.
            if (other != chestToOpen && other.IsCountingDown && other.ChestStartTime > chestToOpen.ChestStartTime) other.Shorten(shift);
        }
    }
}
