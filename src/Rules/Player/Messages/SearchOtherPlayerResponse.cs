/*
 * Returns the players found for SearchOtherPlayerRequest as a table of short data, next to the
 * result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SearchOtherPlayerResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// Null when only a result was given, so test it before use.
    /// </summary>
    [ProtoMember(20)] public Dictionary<string, SmallPlayerData>? OtherPlayerDatas;

    public SearchOtherPlayerResponse() { }

    public SearchOtherPlayerResponse(GameOPResultCode result, Dictionary<string, SmallPlayerData>? otherPlayerDatas = null)
    {
        Result = result;
        OtherPlayerDatas = otherPlayerDatas;
    }

    public override int Code => (int)RelayOperationCode.SearchOtherPlayerOperation;
}
