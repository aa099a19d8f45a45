/*
 * Separates claiming stage rewards from merely reading about them; an unset value counts as
 * GetReward.
 */
namespace Morvia.Game.Relay.Operations;

public enum GetTerritoryStageLeaderboardType
{
    GetReward = 0,
    GetInfo = 1,
}
