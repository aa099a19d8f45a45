using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BuyShopItemRequest : RequestBase
{
    [ProtoMember(10)] public ShopSlotDBEntity? slot;
    [ProtoMember(20)] public string? shopId;
    [ProtoMember(25)] public EAdHandleResultType adHandleType;
    [ProtoMember(30)] public int adTokenKey;
    [ProtoMember(40)] public bool isRewarded;

    public BuyShopItemRequest() { }

    public BuyShopItemRequest(
        ShopSlotDBEntity? slot,
        string? shopId = null,
        EAdHandleResultType adHandleType = default,
        int adTokenKey = 0,
        bool isRewarded = false)
    {
        this.slot = slot;
        this.shopId = shopId;
        this.adHandleType = adHandleType;
        this.adTokenKey = adTokenKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.BuyShopItemOperation;
}
