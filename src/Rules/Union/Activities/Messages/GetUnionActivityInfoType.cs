/*
 * Selects what GetUnionActivityInfoRequest asks for; GetInfo is zero and so the default.
 */
namespace Morvia.Game.Relay.Operations;

public enum GetUnionActivityInfoType
{
    GetInfo = 0,
    GetReward = 1,
}
