/*
 * Tells the board from the replay list, in request and response alike.
 */
namespace Morvia.Game.Relay.Operations;

public enum GetUnionShopActLeaderboardRequestType
{
    GetUnionShopActLeaderboard = 0,
    GetShopActReplayList = 1,
}
