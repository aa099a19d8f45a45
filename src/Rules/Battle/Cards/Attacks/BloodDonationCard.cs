/*
 * Damages the caster by param1, then gives the target a TurnEndModifyManaBuff built from 1 and
 * param2.
 */
namespace ZarnGame;

/// <summary>Trades the caster's life for the target's mana.</summary>
public class BloodDonationCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var cost = Damage(EDamageSourceType.Other, (int)cardLevelExcel!.param1, input);
        // Both flags are cleared because this is a price, which amplification and defence must not
        // change.
        cost.canBeAmplifie = false;
        cost.canBeDefense = false;
        return
        [
            new ReceiveDamageDA(input.casterIndex, cost),
            .. model.players[input.targetPlayerIndex].buffCarrier.AddBuff(new TurnEndModifyManaBuff(1, (int)cardLevelExcel.param2), model),
        ];
    }
}
