/*
 * Walks through the shop's purchase popups as a scripted scene. BuildScreens logs in, opens the
 * popup of one slot and then queues steps, each replacing the popup of the step before. The order
 * matters: every CloseThen names the panel type that the preceding step opened. Slots from the
 * player's shops go through the local Press, while the later steps open their panels directly with
 * data made on the spot.
 */
namespace ZarnGame.Client;

/// <summary>The confirmation of each kind of goods.</summary>
public sealed class ShopPurchaseScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var shop = Manager.GetPanel<ShopPanel>();
        Press("Daily01", 2);
        // The popup is fetched by its type, so this works only while the press above has left a
        // BuyingInfoPanel open.
        Step("card bought", () => Manager.GetPopup<BuyingInfoPanel>().CompleteBuying());
        Step("coins", () => Press("RegularCash01", 2));
        Step("item", () => Press("PlayerItems", 1));
        Step("chest", () => Press("RegularChest01", 3));
        Step("fortune chest", () => Press("RegularChest01", 6));
        Step("package", () => Press("TopFortuneChest", 1));
        Step("rarer goods", () => shop.HidePopupPanel(() => BuyingSlotPanelBase.Open<BuyingEventInfoPanel>(null, RarerGoods(), "TopFortuneChest")));
        Step("in words", () => Manager.CloseThen<BuyingEventInfoPanel>(() => Manager.PopupDirectly<BuyingWithTextPanel>()!
            .SetDataBasic("Blessing", "Raise the blessing from 1 to 2?", FinalRewardType.Diamond, 50, static popup => popup.OnClick_Close())));
        Step("thanks", () => Manager.CloseThen<BuyingWithTextPanel>(() => Manager.PopupDirectly<BuyingSuccessPanel>()));
        Step("after a defeat", () => Manager.CloseThen<BuyingSuccessPanel>(() =>
        {
            var offer =
                new ShopProcessData { excel = ShopMainExcelManager.Instance.GetDataByID("BattleFail"), targetEndTime = TimeControl.GetNowTime().AddDays(2) };
            // Generate has to run before the popup is filled, because SetData takes
            // offer.afterResult, which the initializer above leaves unset.
            new ShopFunc_CreateFromExcel().Generate(Player, offer);
            Manager.PopupDirectly<BuyingBattleFailPanel>()!.SetData(offer.afterResult!);
        }));

        // The slot is looked up inside the callback, so it is read from the player's data when the
        // step runs, not when it is queued.
        void Press(string shopId, int index) => shop.HidePopupPanel(() =>
            shop.OnPressBuy(Player.GetShopByShopId(shopId)!.slotTable[index], default, shopId));
    }

    /// <summary>Kinds of items that no package of the tables holds.</summary>
    private static ShopSlotDBEntity RarerGoods() => new()
    {
        itemList =
        [
            ShopSlotItemDBEntity.Of(EShopItemType.Chest, 2, "silver"),
            ShopSlotItemDBEntity.Of(EShopItemType.SpecificEmoji, 1, "Cool"),
            ShopSlotItemDBEntity.Of(EShopItemType.SpecificProfilePhoto, 1, ProfilePhotoExcelManager.Instance.GetList()[^1].ID),
            new() { quantity = 5, ListOfInt = [9, 1011, 1021, 1309] },
        ],
    };
}
