/*
 * Carries the result of GetAllPlayerDataRequest and, if there is any, the player's data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAllPlayerDataResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public PlayerData? retData;

    public GetAllPlayerDataResponse() { }

    /// <summary>
    /// retData may be left out, so a reader must expect null.
    /// </summary>
    public GetAllPlayerDataResponse(GameOPResultCode result, PlayerData? retData = null)
    {
        Result = result;
        this.retData = retData;
    }

    public override int Code => (int)RelayOperationCode.GetAllDataOperation;
}
