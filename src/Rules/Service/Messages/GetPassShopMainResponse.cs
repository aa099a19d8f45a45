/*
 * Returns the shop entries for the requested span, with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetPassShopMainResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<ShopMainDBEntity>? allPassShopMain;

    public GetPassShopMainResponse() { }

    /// <summary>
    /// Leaving out the list gives null, which lets a failure be built from its code alone.
    /// </summary>
    public GetPassShopMainResponse(GameOPResultCode result, List<ShopMainDBEntity>? allPassShopMain = null)
    {
        Result = result;
        this.allPassShopMain = allPassShopMain;
    }

    public override int Code => (int)RelayOperationCode.GetPassShopMainOperation;
}
