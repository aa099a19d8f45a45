namespace ZarnGame.Server;

/// <summary>Puts gifts for the whole union into its chat.</summary>
public sealed class UnionGifts : ServerService, IPurchaseHook
{
    /// <param name="giftId">A row of <see cref="UnionSharedGiftExcelEntity"/>.</param>
    public void Give(UnionRecord union, PlayerDBEntity giver, string giftId, DateTime? time = null)
    {
        var key = checked((int)Get<CounterTable>().Next("union gifts"));
        union.Data.sharedGifts[key] = new UnionOwnedSharedGiftDBEntity
        {
            Key = key,
            UnionKey = union.Key,
            ProviderPlayerKey = giver.PlayerKey,
            SharedGiftID = giftId,
            ProvideTime = time ?? Now,
        };
        // The chat draws the entry from the gift, so the gift goes first.
        Get<Unions>().Announce(union, UnionEventType.SharedGiftData);
        Get<UnionLogs>().Add(union, giver, ChatLogType.UnionEveyOneGift, key, time);
    }

    public GameOPResultCode OnPurchase(Account buyer, BuyShopItemGOP purchase, BuyShopItemResponse response)
    {
        foreach (var gift in purchase.rewardData.rewards.Where(static reward => reward.rewardType == FinalRewardType.GuildSharedGift))
        {
            if (Get<Unions>().Of(buyer) is not { } union) return GameOPResultCode.NotInUnionError;
            Give(union, buyer.Player, gift.stringParam);
            Get<UnionMates>().AnswerLater(union, buyer, ChatLogType.UnionEveyOneGift);
        }
        return GameOPResultCode.Success;
    }
}
