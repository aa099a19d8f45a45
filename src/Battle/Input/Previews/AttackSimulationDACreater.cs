/*
 * Previews an attack slot by slot over an area measured from the aimed slot, not from the
 * caster's. Each slot's actions stay together in the list: optional first effect, smoke, then
 * damage.
 */
namespace ZarnGame.Battle;

/// <summary>Strikes the slots of an area; some cards show something on each slot first.</summary>
public class AttackSimulationDACreater : CardSimulationDACreaterBase<AttackRearCard>
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(AttackRearCard card,
        BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var area = MapDistanceComputer.GetAllowPosition(model.mapData, input.targetSlot, caster.currentDirection, card.GetArea());
        var actions = new List<DisplayActionBase>();
        foreach (var slot in area)
        {
            if (card is AttackCardsWithTwoEffect twice) actions.Add(slot.ShowEffect(twice.EffectBeforeSimulationName, waitsForTrigger: true));
            actions.Add(new CreateSmokeDA(slot.x, slot.y, card.AttackHitsSimulation, triggerInMiddle: true));
            // Damage follows the smoke of its own slot. With two slots and one player on the
            // second, the list is smoke, smoke, damage.
            actions.AddRange(slot.GetPlayersOnSlot(model).Where(player => player.IsHitBy(caster)).Select(player =>
                new ReceiveDamageDA(player.playerIndex, card.GetDamage(caster.playerIndex))));
        }
        return (actions, area.LastOrDefault());
    }
}
