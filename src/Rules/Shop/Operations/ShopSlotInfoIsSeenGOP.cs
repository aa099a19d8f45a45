/*
 * Stores the slot's key in a set on the player, and the check refuses a key that is already there,
 * so an opening succeeds once per slot.
 */
namespace ZarnGame;

/// <summary>Records that the player has opened a package's details.</summary>
public class ShopSlotInfoIsSeenGOP(int slotDbKey) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.hasClickShopSlotInfoButtonSet.Contains(slotDbKey) ? GameOPResultCode.ShoptSlotInfo_HasClickThisError : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => playerData.hasClickShopSlotInfoButtonSet.Add(slotDbKey);
}
