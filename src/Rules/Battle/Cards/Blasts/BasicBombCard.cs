/*
 * Places a BasicBombNPC with the card's area and shared lifetime.
 */
namespace ZarnGame;

public class BasicBombCard : BombPlacingCard
{
    protected override BasicBombNPC NewBomb(UsingCardInput input) => new(BombDamage(input), GetArea(), TurnsToLive);
}
