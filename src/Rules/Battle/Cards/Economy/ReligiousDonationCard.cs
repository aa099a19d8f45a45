/*
 * Raises the base amount by param2 percent for each possessing god, then leaves the transfer to
 * MoneyTakingCard.
 */
namespace ZarnGame;

/// <summary>Takes more for every god who possesses the caster.</summary>
public class ReligiousDonationCard() : MoneyTakingCard(EDamageSourceType.ReligiousDonation)
{
    protected override int GetAmount(PlayerBase caster)
    {
        var amount = (int)cardLevelExcel!.param1;
        // With param1 1000, param2 50 and two gods this gives 1000 + 1000 = 2000.
        return amount + (int)(cardLevelExcel.param2 / 100 * caster.buffCarrier.GetPossessedGodCount() * amount);
    }

    protected override List<DisplayActionBase> Show(PlayerBase target) => [target.currentSlot!.ShowEffect("GodMoney")];
}
