/*
 * Answers GetServerRecommendFriendDataRequest with a result code and a dictionary of recommended
 * players.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetServerRecommendFriendDataResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// Tag 30 is also used in GetServerRecommendFriendDataResponseLog, so both contracts put this
    /// dictionary under the same wire number.
    /// </summary>
    [ProtoMember(30)] public Dictionary<string, SmallPlayerData>? serverRecommendPlayer;

    public GetServerRecommendFriendDataResponse() { }

    public GetServerRecommendFriendDataResponse(GameOPResultCode result, Dictionary<string, SmallPlayerData>? serverRecommendPlayer = null)
    {
        Result = result;
        this.serverRecommendPlayer = serverRecommendPlayer;
    }

    public override int Code => (int)RelayOperationCode.GetServerRecommendFriendData;
}
