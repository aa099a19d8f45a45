/*
 * Tells server roles apart; an unset value is Origin (0), not None (-1).
 */
namespace ZarnGame;

public enum EServerType
{
    None = -1,
    Origin = 0,
    Master = 1,
    Servant = 2,
}
