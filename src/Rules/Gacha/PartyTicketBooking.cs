namespace ZarnGame;

/// <summary>Counts the party tickets that were bought, for which the season's end gives diamonds back.</summary>
internal sealed class PartyTicketBooking : IPurchaseBooking
{
    public void Book(PlayerData playerData, BuyShopItemGOP purchase)
    {
        if (playerData.ffaPlayerData is { } record && playerData.GetShopByShopId(purchase.shopId)?.shopType == EShopType.MultiplayerGachaTicket)
            record.boughtTicketCount += purchase.rewardData.rewards.Sum(static reward => reward.quantity);
    }
}
