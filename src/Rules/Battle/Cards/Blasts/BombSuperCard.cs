/*
 * Places a BombSuperNPC, with damage, area and lifetime from BombPlacingCard's members.
 */
namespace ZarnGame;

public class BombSuperCard : BombPlacingCard
{
    protected override BasicBombNPC NewBomb(UsingCardInput input) => new BombSuperNPC(BombDamage(input), GetArea(), TurnsToLive);
}
