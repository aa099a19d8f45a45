/*
 * Answers a purchase with its result, the shop and slot concerned, and whatever was opened or
 * refreshed along with it. Only the result is required; the rest stays null or false if it isn't
 * given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BuyShopItemResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public ShopMainDBEntity? shop;
    [ProtoMember(25)] public ShopSlotDBEntity? slot;
    [ProtoMember(30)] public List<ChestDBEntity>? openChests;
    [ProtoMember(40)] public bool isBuyingFortuneChest;
    [ProtoMember(50)] public List<FortuneCardDBEntity>? fortuneCardList;
    [ProtoMember(70)] public Dictionary<string, List<GachaItemExcelEntity>>? allGachaRewardDic;
    /// <summary>
    /// An empty table arrives as null, because protobuf-net writes nothing for a collection without
    /// entries. Readers must treat both alike.
    /// </summary>
    [ProtoMember(80)] public Dictionary<string, ShopMainDBEntity>? refreshedShopTable;
    /// <summary>When the server sold it, which decides the discount and the bonus.</summary>
    [ProtoMember(90)] public DateTime soldAt;

    public BuyShopItemResponse() { }

    /// <summary>
    /// Leaves soldAt at its default, since it has no parameter here. The code that builds the
    /// answer sets it separately.
    /// </summary>
    public BuyShopItemResponse(
        GameOPResultCode result,
        ShopMainDBEntity? shop = null,
        ShopSlotDBEntity? slot = null,
        List<ChestDBEntity>? openChests = null,
        bool isBuyingFortuneChest = false,
        List<FortuneCardDBEntity>? fortuneCardList = null,
        Dictionary<string, List<GachaItemExcelEntity>>? allGachaRewardDic = null,
        Dictionary<string, ShopMainDBEntity>? refreshedShopTable = null)
    {
        this.result = result;
        this.shop = shop;
        this.slot = slot;
        this.openChests = openChests;
        this.isBuyingFortuneChest = isBuyingFortuneChest;
        this.fortuneCardList = fortuneCardList;
        this.allGachaRewardDic = allGachaRewardDic;
        this.refreshedShopTable = refreshedShopTable;
    }

    /// <summary>
    /// The same code as the request's, which ties the two together.
    /// </summary>
    public override int Code => (int)RelayOperationCode.BuyShopItemOperation;
}
