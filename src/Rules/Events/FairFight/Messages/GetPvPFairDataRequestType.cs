/*
 * Tells whether a fair-fight data message concerns the current data or the reward.
 */
namespace Morvia.Game.Relay.Operations;

public enum GetPvPFairDataRequestType
{
    GetCurrentPvPFairData = 0,
    GiveFairFightReward = 1,
}
