/*
 * Supplies FireAreaCard with a fire NPC whose damage is param1 without scaling.
 */
namespace ZarnGame;

public class TrapFireModifyCard : FireAreaCard
{
    protected override NPCBase NewFire(UsingCardInput input) => new TrapFireModifyNPC(
        Damage(EDamageSourceType.TrapFire, (int)cardLevelExcel!.param1, input), (int)cardLevelExcel.param2);
}
