/*
 * Clears the building on the target slot through its own OnNPCClear; a missing or already removed
 * building gives no actions.
 */
namespace ZarnGame;

/// <summary>For trying out buildings.</summary>
public class TestRemoveBuildCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        model.mapData.getSlot(input.targetSlot) is { building: { hasRemoved: false } building } slot ? building.OnNPCClear(slot, model) ?? [] : [];
}
