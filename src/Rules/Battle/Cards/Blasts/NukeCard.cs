/*
 * Sends the blast, the big-boom cue and its slot effect to the target slot as one missile group,
 * then adds the blast of NPCs and, depending on the card's level numbers, the caster's exhaustion.
 */
namespace ZarnGame;

/// <summary>A great blast that may leave its caster exhausted.</summary>
public class NukeCard : BlastCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (slot, numbers) = (model.mapData.getSlot(input.targetSlot)!, cardLevelExcel!);
        // Exhaustion needs param3 or param4 to be at least 1 after the cast to int; 0.5 in both
        // adds none.
        return
        [
            new Missile_GroupDA(slot.x, slot.y,
            [
                .. Blast(model, slot, input, TriggerEvent.NONE),
                new PerformanceDA(TriggerEvent.BigBoom),
                slot.ShowEffect("BoomBig"),
            ], "Nuke"),
            .. BlastOfNPCs(model, slot),
            .. (int)numbers.param3 > 0 || (int)numbers.param4 > 0
                ? Exhaust(GetCaster(model, input), numbers.param2, numbers.param3, numbers.param4, model)
                : [],
        ];
    }
}
