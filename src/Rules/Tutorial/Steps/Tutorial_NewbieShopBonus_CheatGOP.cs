/*
 * Marks the diamond shop's slots for the newcomer's bonus; the base class finds the slots and
 * skips those without a table row.
 */
namespace ZarnGame;

/// <summary>Starts the newcomer's bonus on diamonds.</summary>
public sealed class Tutorial_NewbieShopBonus_CheatGOP() : ShopBonusStepBase(FLAG_NAME, DiamondShop)
{
    public const string FLAG_NAME = "NewbieShopBonus";

    protected override void EditShopSlotState(ShopSlotDBEntity slot, ShopSlotContentExcelEntity row)
    {
        // The base method is not called, so the slot's time-limited discount stays as it is.
        slot.newbieBonusEndTime = TimeControl.GetNowTime().AddSeconds(row.newbieBonusDuration);
        slot.newbieBonusAvalible = true;
    }
}
