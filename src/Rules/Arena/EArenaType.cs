/*
 * Tells apart the ladders into which the arena table is grouped.
 */
namespace ZarnGame;

public enum EArenaType
{
    None = -1,
    Standard = 0,
    FFA = 1,
    FixElo = 2,
}
