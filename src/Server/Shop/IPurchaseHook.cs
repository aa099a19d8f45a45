namespace ZarnGame.Server;

/// <summary>
/// What only the server does for a purchase, such as gacha draws. It runs when the price is taken and the items are granted. What both sides
/// book belongs in an <see cref="IPurchaseBooking"/>.
/// </summary>
public interface IPurchaseHook
{
    /// <returns>A refusal undoes the whole purchase.</returns>
    GameOPResultCode OnPurchase(Account buyer, BuyShopItemGOP purchase, BuyShopItemResponse response);
}
