namespace ZarnGame;

/// <summary>Takes a slot's price and grants its items. Counting the purchase and rolling its chests is left to the server.</summary>
public class BuyShopItemGOP(ShopSlotDBEntity? slot, string shopId) : GameOPBase
{
    /// <summary>
    /// Filled once by reflection, when the type is initialized. Sorting by ordinal type name fixes
    /// the order in which bookings run, whatever order the assembly lists its types in. An
    /// implementation needs a public constructor without parameters, or the initialization throws.
    /// </summary>
    private static readonly IReadOnlyList<IPurchaseBooking> Bookings =
    [
        .. typeof(IPurchaseBooking).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(IPurchaseBooking)))
            .OrderBy(static type => type.Name, StringComparer.Ordinal)
            .Select(static type => (IPurchaseBooking)Activator.CreateInstance(type)!),
    ];

    public string shopId { get; } = shopId;

    public ShopSlotDBEntity? slot { get; } = slot;

    /// <summary>What was granted, bonuses included.</summary>
    public FinalRewardData rewardData { get; } = new();

    public List<PlayerMissionChainDBEntity> modifyMissionChain { get; private set; } = [];

    /// <summary>The draws that were bought, by gacha id.</summary>
    public Dictionary<string, int> todoGacha { get; private set; } = [];

    /// <summary>
    /// Set by GetChest when it makes a fortune chest, and not reset by later calls.
    /// </summary>
    public bool isBuyingFortuneChest { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        // Has to come first, because GetTotalPrice reads the slot without a null test.
        if (slot == null || playerData.GetShopByShopId(shopId) == null) return GameOPResultCode.ShopItemNotExist;
        // One closed item is enough to close a whole bundle.
        if (slot.isClosed || slot.itemList.Exists(static item => item.isClosed)) return GameOPResultCode.ShopItemCellSlotsAreNotOpen;
        if (CheckSlotIsBought(playerData) || slot.IsOwnedBy(playerData)) return GameOPResultCode.ShopItemsAreAlreadyBought;
        return CheckAbleToPay(playerData, GetTotalPrice());
    }

    /// <summary>
    /// A missing slot or shop counts as bought, because null differs from true.
    /// </summary>
    public virtual bool CheckSlotIsBought(PlayerData playerData) => slot?.AbleToBuy != true || playerData.GetShopByShopId(shopId)?.AbleToBuy != true;

    /// <summary>
    /// Looks at the price alone: a closed or sold-out slot can still give true. The slot must not
    /// be null.
    /// </summary>
    public bool CanPay(PlayerData playerData) => CheckAbleToPay(playerData, GetTotalPrice()).IsGeneralSuccsess();

    public TotalPrice GetTotalPrice()
    {
        var (payment, price) = (slot!.paymentType, slot.CurrentPrice);
        // Only the part that matches the payment type is filled: a Money price of 500 gives 0,
        // 500, 0, -1 and no items. With an advertisement the amounts all stay zero, so the payment
        // check passes and just the serial number is carried.
        return new(
            payment == EShopPayment.Diamond ? price : 0,
            payment == EShopPayment.Money ? price : 0,
            payment == EShopPayment.GachaTicket ? price : 0,
            payment == EShopPayment.Advertisement ? slot.adSerialNumber : -1,
            payment == EShopPayment.PlayerItem ? new() { [slot.paymentStrParam] = price } : []);
    }

    /// <summary>Grants the items for nothing.</summary>
    public virtual void ExecuteWithoutCheck(PlayerData playerData)
    {
        // Must run before the grant, which reads the rewards from this same object.
        GenerateFinalRewardData();
        var grant = new ApplyFinalRewardGOP(rewardData);
        grant.execute(playerData);
        modifyMissionChain = grant.modifyMissionChain;
        todoGacha = grant.todoGacha;
    }

    public IntermediateChestDBGroup GetChest(PlayerData playerData, string chestId, int arenaLv)
    {
        // An unknown chest id gives null here and so takes the preset path.
        if (ChestMainExcelManager.Instance.GetDataByID(chestId)?.chestFunctionalType != ChestFunctionalType.Fortune)
            return ChestRewardFunction.CreateNewChest_FromPreset(chestId, arenaLv, playerData);
        isBuyingFortuneChest = true;
        return ChestRewardFunction.CreateNewChest_FortuneChest(
            chestId, arenaLv, playerData, playerData.fortuneCardList?.ConvertAll(static card => card.cardId) ?? []);
    }

    protected override void Apply(PlayerData playerData)
    {
        // The price is worked out and taken before the bookings run, since a booking may change
        // slot prices.
        ConsumeResource(playerData, GetTotalPrice());
        ExecuteWithoutCheck(playerData);
        foreach (var booking in Bookings) booking.Book(playerData, this);
    }

    protected virtual void ConsumeResource(PlayerData playerData, TotalPrice price)
    {
        // Costs are written as rewards with negative quantities, so one operation both grants and
        // deducts. 300 diamonds become a Diamond entry of -300.
        List<SingleFinalRewardData> costs =
        [
            new() { rewardType = FinalRewardType.Diamond, quantity = -price.diamond },
            new() { rewardType = FinalRewardType.Money, quantity = -price.money },
            new() { rewardType = FinalRewardType.GachaTicket, quantity = -price.gachaTicket },
            .. price.playerItemNeed_Dic.Select(static need =>
                new SingleFinalRewardData { rewardType = FinalRewardType.PlayerItem, stringParam = need.Key, quantity = -need.Value }),
        ];
        // Zero entries are dropped, which leaves a single entry for a slot with a price and none
        // for an advertisement.
        new ApplyFinalRewardGOP(costs.FindAll(static cost => cost.quantity != 0)).execute(playerData);
    }

    private static GameOPResultCode CheckAbleToPay(PlayerData playerData, TotalPrice price)
    {
        var player = playerData.playerDBEntity!;
        if (player.AccountDiamond < price.diamond) return GameOPResultCode.ShopItemPayment_NotEnoughDiamond;
        if (player.AccountMoney < price.money) return GameOPResultCode.ShopItemPayment_NotEnoughMoney;
        if (player.AccountGachaTicket < price.gachaTicket) return GameOPResultCode.ShopItemPayment_NotEnoughGachaTicket;
        // An item that the player lacks gives null, and comparing null with a number is false, so
        // the payment fails. Without needed items the test passes.
        var hasItems = price.playerItemNeed_Dic.All(need => playerData.playerItems.GetValueOrDefault(need.Key)?.itemNum >= need.Value);
        return hasItems ? GameOPResultCode.Success : GameOPResultCode.ShopItemPayment_NotEnoughPlayerItem;
    }

    private void GenerateFinalRewardData()
    {
        rewardData.rewards = FinalRewardData.GetFinalRewardFromShopItemDBEntityLists(slot!).rewards;
        // The bonus is a percentage on top: 50 on a quantity of 30 gives 150 * 30 / 100 = 45. The
        // division drops fractions, so 10 on 5 stays 5. The long factor keeps the product from
        // overflowing an int, and a result too large for one is capped at its maximum.
        foreach (var reward in rewardData.rewards) reward.quantity = int.CreateSaturating((100L + slot!.BonusPercentage) * reward.quantity / 100);
    }
}
