/*
 * Builds the preview of an area strike: the effect on the caster's slot comes first, then one
 * damage action for each player in the area whom the caster hits. The caster must stand on a slot.
 */
namespace ZarnGame;

/// <summary>A hero strikes all opponents around him.</summary>
/// <param name="isAlerting">A doubtful use is questioned.</param>
public sealed class AreaStrikePreview(string effect, bool isAlerting) : CardSimulationDACreaterBase<AreaStrikeSkillBase>
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(AreaStrikeSkillBase card, BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var area = MapDistanceComputer.GetAllowPosition(model.mapData, caster.Place, caster.currentDirection, card.GetArea());
        // The last slot of the area is returned only when alerting, and is null for an empty area.
        return (
        [
            caster.currentSlot!.ShowEffect(effect, waitsForTrigger: true),
            .. area.SelectMany(slot => slot.GetPlayersOnSlot(model)).Where(player => player.IsHitBy(caster))
                .Select(player => new ReceiveDamageDA(player.playerIndex, card.GetDamage(model.turnCount, caster.playerIndex))),
        ], isAlerting ? area.LastOrDefault() : null);
    }
}
