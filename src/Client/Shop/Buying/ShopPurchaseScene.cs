namespace ZarnGame;

/// <summary>The confirmation of each kind of goods.</summary>
public sealed class ShopPurchaseScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var shop = Manager.GetPanel<ShopPanel>();
        Press("Daily01", 2);
        Step("coins", () => Press("RegularCash01", 2));
        Step("item", () => Press("PlayerItems", 1));
        Step("chest", () => Press("RegularChest01", 3));
        Step("fortune chest", () => Press("RegularChest01", 6));
        Step("package", () => Press("TopFortuneChest", 1));
        Step("in words", () => shop.HidePopupPanel(() => Manager.PopupDirectly<BuyingWithTextPanel>()!
            .SetDataBasic("Blessing", "Raise the blessing from 1 to 2?", FinalRewardType.Diamond, 50, static popup => popup.OnClick_Close())));
        Step("thanks", () => Manager.CloseThen<BuyingWithTextPanel>(() => Manager.PopupDirectly<BuyingSuccessPanel>()));

        void Press(string shopId, int index) => shop.HidePopupPanel(() =>
            shop.OnPressBuy(ClientDataController.Instance.fromServerData.playerData.GetShopByShopId(shopId)!.slotTable[index], default, shopId));
    }
}
