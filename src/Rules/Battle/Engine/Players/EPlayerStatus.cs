/*
 * Tells living players from dead ones; Alive, being 0, is the default.
 */
namespace ZarnGame;

public enum EPlayerStatus
{
    Alive = 0,
    Death = 1,
}
