/*
 * Ties the stacking attack buff to wonder slots: a stay on one returns the base's RaiseAttack
 * actions, any other slot returns none.
 */
namespace ZarnGame;

/// <summary>Stops on wonder slots make its holder stronger.</summary>
public class Corvin_SpacePolice_PassiveBuff(CardLevelExcelEntity levelRow) : StackingAttackPassiveBase<Corvin_Space_Police_AttackBuff>(levelRow)
{
    public override List<DisplayActionBase>? OnStaySlot(PlayerBase player, MapSlotCoordinate coordinate, BattleModel model) =>
        model.mapData.getSlot(coordinate)!.SlotEffect is MapSlotEffect_Wonder ? RaiseAttack(model) : [];
}
