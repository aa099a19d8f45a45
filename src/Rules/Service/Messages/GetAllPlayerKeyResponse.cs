/*
 * Returns player keys with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAllPlayerKeyResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    /// <summary>
    /// protobuf-net writes nothing for an empty list, so the receiver sees null for it as well as
    /// for a failure.
    /// </summary>
    [ProtoMember(20)] public List<string>? playerKeyList;

    public GetAllPlayerKeyResponse() { }

    public GetAllPlayerKeyResponse(GameOPResultCode result, List<string>? playerKeyList = null)
    {
        this.result = result;
        this.playerKeyList = playerKeyList;
    }

    public override int Code => (int)RelayOperationCode.GetAllPlayerKeyOperation;
}
