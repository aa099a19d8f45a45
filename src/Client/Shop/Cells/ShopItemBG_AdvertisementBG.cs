/*
 * Shows one of two objects, depending on whether the ad token named by the slot's paymentStrParam
 * can be used.
 */
using Engine;

namespace ZarnGame.Client;

public class ShopItemBG_AdvertisementBG : ShopItemBG_Base
{
    [Part] public SceneObject canWatchObject = null!;
    [Part] public SceneObject cantWatchObject = null!;

    public override void SetBG(ShopSlotDBEntity? slotDB, EShopType shopType)
    {
        // A missing token table or token gives null, which is not true, so cantWatchObject shows.
        canWatchObject.Active =
            Player.timeTokens?.GetValueOrDefault(slotDB?.paymentStrParam ?? "")?.canUse == true;
        cantWatchObject.Active = !canWatchObject.Active;
    }
}
