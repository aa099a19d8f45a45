/*
 * Holds the result and the recommended players in a contract of its own, with no message base
 * class and no operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The part of a <see cref="GetServerRecommendFriendDataResponse"/> that is worth logging.</summary>
[ProtoContract]
public sealed class GetServerRecommendFriendDataResponseLog
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public Dictionary<string, SmallPlayerData>? serverRecommendPlayer;

    public GetServerRecommendFriendDataResponseLog() { }

    public GetServerRecommendFriendDataResponseLog(GameOPResultCode result, Dictionary<string, SmallPlayerData>? serverRecommendPlayer = null)
    {
        Result = result;
        // The dictionary is kept by reference, so later changes to it show up here too.
        this.serverRecommendPlayer = serverRecommendPlayer;
    }
}
