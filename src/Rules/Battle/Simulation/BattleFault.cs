namespace ZarnGame;

/// <summary>A failure in a simulated battle; its message names the seed that repeats it.</summary>
public sealed class BattleFault(RandomBattle battle, string what, Exception? cause) : Exception(
    $"Battle of seed {battle.Seed}, round {battle.dataModel?.turnCount}, player {battle.dataModel?.currentPlayerIndex}, " +
    $"after {battle.pastPIAQueue.LastOrDefault()?.GetType().Name}: {what}", cause)
{
    public int Seed { get; } = battle.Seed;
}
