/*
 * Puts a TestBuilding of level 1 on the input's target slot, with the caster's index.
 */
namespace ZarnGame;

/// <summary>For trying out buildings.</summary>
public class TestConstructBuildCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [new CreateBuildingAtPosDA(input.targetSlot, new TestBuilding(), input.casterIndex, level: 1)];
}
