namespace ZarnGame;

/// <summary>
/// Books what a purchase brings besides its items, such as payment progress or a subscription. Implementations in this assembly are found by
/// type and run on both client and server, after the price is taken. One instance serves all players, so it keeps no state.
/// </summary>
public interface IPurchaseBooking
{
    void Book(PlayerData playerData, BuyShopItemGOP purchase);
}
