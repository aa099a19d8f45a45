/*
 * Returns the result code and, if there is any, the player's whole data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CheatGetAllPlayerDataResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public PlayerData? retData;

    public CheatGetAllPlayerDataResponse() { }

    /// <summary>
    /// A failure can be built from its code alone, which leaves retData null.
    /// </summary>
    public CheatGetAllPlayerDataResponse(GameOPResultCode result, PlayerData? retData = null)
    {
        Result = result;
        this.retData = retData;
    }

    public override int Code => (int)RelayOperationCode.CheatGetAllDataOperation;
}
