/*
 * Turns the given keys into a set, collects the matching slots from the player's shops in check,
 * and marks them in Apply.
 */
namespace ZarnGame;

/// <summary>Marks those of the given slots as seen that belong to the player's shops.</summary>
public class ShopSlotListIsSeenGOP(IEnumerable<int> slotDbKeys) : GameOPBase
{
    private readonly HashSet<int> slotDbKeys = [.. slotDbKeys];

    public List<ShopSlotDBEntity> slotsToUpdate { get; private set; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        // Apply marks just this list, so check must run first on the same instance.
        slotsToUpdate =
            [.. (playerData.shopRefreshTable ?? []).Values.SelectMany(static shop => shop.slotTable.Values).Where(slot => slotDbKeys.Contains(slot.slotKey))];
        return slotsToUpdate.Count == 0 ? GameOPResultCode.ShopSlot_NoThingToSetToSeenError : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData) => slotsToUpdate.ForEach(static slot => slot.HasSeen = true);
}
