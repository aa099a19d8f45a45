/*
 * Places a BananaNPC whose damage comes from the scaled param1.
 */
namespace ZarnGame;

public class BananaCard : PlacingCard
{
    protected override NPCBase NewNPC(UsingCardInput input) =>
        new BananaNPC(Damage(EDamageSourceType.Banana, Scaled(cardLevelExcel!.param1), input));
}
