/*
 * Tells NPCs apart by their npcType; a bomb throw, for instance, checks for BombThrower before
 * launching.
 */
namespace ZarnGame;

public enum ENPCType
{
    Other = 0,
    BasicBomb = 1,
    BombSuper = 2,
    Banana = 3,
    Roadblock = 4,
    TrapFire = 5,
    TrapFreeze = 6,
    BombThrower = 7,
    SecurityRobot = 8,
    Airdrop = 9,
    God = 10,
    Building = 20,
    Spring = 30,
    GravityBomb = 31,
}
