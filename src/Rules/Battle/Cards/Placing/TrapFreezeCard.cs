/*
 * Places a freeze trap from three level numbers, of which only param3, the damage, is scaled.
 */
namespace ZarnGame;

public class TrapFreezeCard : PlacingCard
{
    protected override NPCBase NewNPC(UsingCardInput input)
    {
        var numbers = cardLevelExcel!;
        return new TrapFreezeNPC((int)numbers.param1, (int)numbers.param2, Damage(EDamageSourceType.Freeze, Scaled(numbers.param3), input));
    }
}
