/*
 * Deck grades with explicit numbers ten apart, rising from All to Rank4.
 */
namespace ZarnGame;

public enum EAIDeckStrengh
{
    All = 0,
    Weak = 10,
    Strong = 20,
    Rank2 = 30,
    Rank3 = 40,
    Rank4 = 50,
}
