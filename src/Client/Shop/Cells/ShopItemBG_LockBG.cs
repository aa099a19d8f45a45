/*
 * The window of a locked cell, showing the reason that SingleShopItem.Lock passes in.
 */
using Engine;

namespace ZarnGame.Client;

public class ShopItemBG_LockBG : ShopItemBG_Base
{
    [Part] public Text lockDescText = null!;

    public override void SetDescriptionText(string desc) => lockDescText.Content = desc;
}
