/*
 * Returns a result code and a table of short player data for GetOtherPlayerSmallDataRequest.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOtherPlayerSmallDataResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// Has number 30, while SearchOtherPlayerResponse uses 20 for its table; the number identifies
    /// the field in the message.
    /// </summary>
    [ProtoMember(30)] public Dictionary<string, SmallPlayerData>? playerDatas;

    public GetOtherPlayerSmallDataResponse() { }

    public GetOtherPlayerSmallDataResponse(GameOPResultCode result, Dictionary<string, SmallPlayerData>? playerDatas = null)
    {
        Result = result;
        this.playerDatas = playerDatas;
    }

    public override int Code => (int)RelayOperationCode.GetOtherPlayerSmallDataOperation;
}
