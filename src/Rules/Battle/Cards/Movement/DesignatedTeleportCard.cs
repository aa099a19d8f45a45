/*
 * Looks up the chosen slot, which must exist on the map, and faces the caster there by their clock
 * direction. Choosing the caster's own place counts as having no effect.
 */
namespace ZarnGame;

/// <summary>Teleports the caster to a chosen slot.</summary>
public class DesignatedTeleportCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var slot = model.mapData.getSlot(input.targetSlot)!;
        return [Teleport(caster.playerIndex, slot, model.mapData.GetTargetDirection_WithClockwise(slot, caster.currentClockDirection))];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => input.targetSlot != GetCaster(model, input).Place;
}
