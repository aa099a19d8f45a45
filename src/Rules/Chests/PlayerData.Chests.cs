namespace ZarnGame;

public partial class PlayerData
{
    /// <summary>The first chest whose reveal is due or was interrupted; <c>null</c> if there is none.</summary>
    public ChestDBEntity? ChestBeingOpened => playerChest?.Values.FirstOrDefault(static chest => chest.ActiveStatus == EChestActiveStatus.IsOpening);

    /// <summary>The chests that take a slot in the lobby, oldest first.</summary>
    public List<ChestDBEntity> GetSlotChests() => [.. playerChest?.Values.Where(static chest => chest.ActiveStatus != EChestActiveStatus.IsOpening) ?? []];

    public void AddChests(IEnumerable<ChestDBEntity>? chests)
    {
        foreach (var chest in chests ?? []) (playerChest ??= [])[chest.Key] = chest;
    }
}
