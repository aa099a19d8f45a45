/*
 * Card rarities with fixed numbers; each _night member is its plain counterpart plus 20.
 */
namespace ZarnGame;

public enum CardRarityType
{
    None = 0,
    normal = 1,
    rare = 2,
    epic = 3,
    character = 4,
    legendary = 5,
    other = 6,
    locked = 7,
    secret = 10,
    normal_night = 21,
    rare_night = 22,
    epic_night = 23,
    character_night = 24,
    legendary_night = 25,
}
