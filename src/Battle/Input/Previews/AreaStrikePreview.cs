/*
 * Builds the preview from the caster's own place and direction, so the aimed input plays no part.
 * The effect on the caster's slot comes first, then one damage action for each player in the area
 * whom IsHitBy accepts.
 */
namespace ZarnGame.Battle;

/// <summary>Previews a hero striking all opponents nearby.</summary>
/// <param name="isAlerting">Warns about a doubtful use.</param>
public sealed class AreaStrikePreview(string effect, bool isAlerting) : CardSimulationDACreaterBase<AreaStrikeSkillBase>
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(AreaStrikeSkillBase card,
        BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var area = MapDistanceComputer.GetAllowPosition(model.mapData, caster.Place, caster.currentDirection, card.GetArea());
        // The last slot is handed over only when isAlerting is set; an empty area gives null too,
        // and then CreateSimulations adds no warning.
        return (
        [
            caster.currentSlot!.ShowEffect(effect, waitsForTrigger: true),
            .. area.SelectMany(slot => slot.GetPlayersOnSlot(model)).Where(player => player.IsHitBy(caster))
                .Select(player => new ReceiveDamageDA(player.playerIndex, card.GetDamage(model.turnCount, caster.playerIndex))),
        ], isAlerting ? area.LastOrDefault() : null);
    }
}
