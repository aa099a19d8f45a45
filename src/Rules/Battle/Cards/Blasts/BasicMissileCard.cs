/*
 * Fires one missile at the target slot; the forecast has the same blast and NPC explosions,
 * without the Missile_GroupDA around the blast.
 */
namespace ZarnGame;

public class BasicMissileCard : BlastCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        Missile(model, model.mapData.getSlot(input.targetSlot)!, input, "BasicMissile");

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var slot = model.mapData.getSlot(input.targetSlot)!;
        return [.. Blast(model, slot, input), .. BlastOfNPCs(model, slot)];
    }
}
