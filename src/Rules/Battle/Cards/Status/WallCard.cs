/*
 * Shows the wall effect on the caster's slot, then adds a WallBuff to the caster, whose
 * constructor takes param2 before param1.
 */
namespace ZarnGame;

/// <summary>Walls add up.</summary>
public class WallCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        return
        [
            caster.currentSlot!.ShowEffect("IronWallEffect"),
            .. caster.buffCarrier.AddBuff(
                new WallBuff((int)cardLevelExcel!.param2, (int)cardLevelExcel.param1, EBuffType.None, input.casterIndex), model),
        ];
    }
}
