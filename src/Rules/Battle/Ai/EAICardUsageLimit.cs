/*
 * Ranks card use from none to Rank4, numbered 0 to 4 as written.
 */
namespace ZarnGame;

public enum EAICardUsageLimit
{
    NotUsingCard,
    Rank1,
    Rank2,
    Rank3,
    Rank4,
}
