/*
 * Hits the players that IsHitBy accepts on the slots reached from the caster's own slot in the
 * facing direction. The target slot only goes to InTheDark and doesn't choose victims.
 */
namespace ZarnGame;

/// <summary>Strikes all opponents on the slots of its area, which starts at the caster.</summary>
public abstract class AreaStrikeSkillBase(string effectName) : EarlyStrikeSkillBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        InTheDark(input.targetSlot, GetDAList(model, input));

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var caster = model.players[input.casterIndex];
        var slot = caster.currentSlot!;
        var victims = MapDistanceComputer.GetAllowPosition(model.mapData, slot.GetCoordinate(), caster.currentDirection, GetArea())
            .SelectMany(reached => reached.GetPlayersOnSlot(model))
            .Where(player => player.IsHitBy(caster));
        // The round decides the damage: with parameters 100, 50 and 3, round 2 gives 150 and round
        // 3 gives 100.
        return Strike(
            caster, slot, effectName, victims.Select(player => new ReceiveDamageDA(player.playerIndex, GetDamage(model.turnCount, caster.playerIndex))));
    }
}
