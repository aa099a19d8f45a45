namespace ZarnGame.Client;

/// <summary>How rewards in a response reach the player. What the server's <c>Rewards</c> has granted there is granted here.</summary>
public static class ReceivedRewards
{
    /// <summary>Call it before anything is revealed, so that a reveal that is refused or interrupted neither loses nor doubles them.</summary>
    public static void Apply(FinalRewardData? rewards, IEnumerable<ChestDBEntity>? chests)
    {
        new ApplyFinalRewardGOP(rewards).execute(Player);
        Player.AddChests(chests);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Cards);
    }

    /// <summary>Reveals the chests that have been applied, one after another.</summary>
    /// <param name="then">Runs once when the last has been shown; at once if there are none.</param>
    public static void OpenChests(IReadOnlyList<ChestDBEntity>? chests, Action? then)
    {
        if (chests is [var first, ..]) ConnectionController.Instance.SendOpenChestRequest(first.Key, then);
        else then?.Invoke();
    }
}
