/*
 * Answers with a result code and the refreshed shops by key.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetShopItemResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// Null if none were passed, and also after the transfer of an empty table, for which
    /// protobuf-net writes nothing.
    /// </summary>
    [ProtoMember(20)] public Dictionary<string, ShopMainDBEntity>? refreshedShopTable;

    public GetShopItemResponse() { }

    public GetShopItemResponse(GameOPResultCode result, Dictionary<string, ShopMainDBEntity>? refreshedShopTable = null)
    {
        Result = result;
        this.refreshedShopTable = refreshedShopTable;
    }

    public override int Code => (int)RelayOperationCode.GetShopItemOperation;
}
