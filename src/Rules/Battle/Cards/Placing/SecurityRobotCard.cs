/*
 * Puts a security robot on the target slot, facing the way that the caster's WayOnFrom gives, then
 * lets it hit and move at once. GetEffects only adds an appearance effect in front of the
 * forecast, so both contain the same actions.
 */
namespace ZarnGame;

public class SecurityRobotCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [model.mapData.getSlot(input.targetSlot)!.ShowEffect("SummonAppear", waitsForTrigger: true), .. GetForecast(model, input)];

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var (caster, numbers) = (GetCaster(model, input), cardLevelExcel!);
        var slot = model.mapData.getSlot(input.targetSlot)!;
        var damage = Damage(EDamageSourceType.DirectDamage, Scaled(numbers.param2), input);
        var robot = new SecurityRobotNPC(
            damage, (int)numbers.param3, caster.WayOnFrom(input.targetSlot, model.mapData), new DistanceStruct(EDistanceRule.Front, (int)numbers.param1));
        // The order matters: an NPC already there is removed before the robot is created, and the
        // hit and the move need the robot in place.
        return
        [
            .. slot.slotNPC is { } npc ? [new NPCRemoveDA(slot.x, slot.y, npc.npcID, ENPCRemoveMethod.Clear)] : Array.Empty<DisplayActionBase>(),
            new CreateNPCAtPosDA(input.targetSlot, robot, input.casterIndex, numbers.cardLevel),
            .. SecurityRobotNPC.Hit(robot, slot, caster.info.belongRace, damage, model),
            .. robot.Move(model, slot, caster.info.belongRace),
        ];
    }
}
