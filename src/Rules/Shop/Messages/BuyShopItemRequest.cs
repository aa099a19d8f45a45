/*
 * Asks to buy one shop slot, with the outcome of an ad and the agreed price alongside. Senders use
 * the long constructor, while protobuf-net needs the empty one to create the message before it
 * fills the numbered fields.
 */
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
    /// <summary>What the player has agreed to pay. A discount may end before the request arrives.</summary>
    [ProtoMember(50)] public int price;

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
        // Copied now, so that the request keeps this price even if the slot's changes later.
        // Without a slot it is 0.
        price = slot?.CurrentPrice ?? 0;
    }

    public override int Code => (int)RelayOperationCode.BuyShopItemOperation;
}
