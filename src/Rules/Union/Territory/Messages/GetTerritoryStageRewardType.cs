/*
 * Names the stage rewards that a request or response concerns.
 */
namespace Morvia.Game.Relay.Operations;

public enum GetTerritoryStageRewardType
{
    None = 0,
    BasicReward = 1,
    RankReward = 16,
    /// <summary>
    /// The two kinds combined bit by bit: 1 | 16 = 17.
    /// </summary>
    Both = 17,
}
