/*
 * Gives each kind of mission chain an explicit number, so a new member can't shift the others. The
 * numbers 4 and 7 have no member, and HighestEloReward2 to HighestEloReward10 take 12 to 20.
 */
namespace ZarnGame;

public enum EMissionChainType
{
    None = -1,
    InvitationCode = 0,
    HighestEloReward = 1,
    CumulatedPayAmount = 2,
    CumulatedPayTime = 3,
    LoginNthDayReward = 5,
    LoginNActivityReward = 6,
    CumulatedPointCardPayAmount = 8,
    CumulatedDiamondAmount = 9,
    CumulatedDiamondPayTime = 10,
    CumulatedDiamondPayAmount = 11,
    HighestEloReward2 = 12,
    HighestEloReward3 = 13,
    HighestEloReward4 = 14,
    HighestEloReward5 = 15,
    HighestEloReward6 = 16,
    HighestEloReward7 = 17,
    HighestEloReward8 = 18,
    HighestEloReward9 = 19,
    HighestEloReward10 = 20,
}
