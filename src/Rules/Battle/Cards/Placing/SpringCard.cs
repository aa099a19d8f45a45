/*
 * Places a spring whose damage is the scaled param1; param2 passes unscaled.
 */
namespace ZarnGame;

public class SpringCard : PlacingCard
{
    protected override NPCBase NewNPC(UsingCardInput input) => new SpringNPC(
        Damage(EDamageSourceType.Other, Scaled(cardLevelExcel!.param1), input), (int)cardLevelExcel.param2);
}
