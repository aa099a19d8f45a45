/*
 * Extends the screen manager with the shop's entry points. The Error methods and ShortageHelp,
 * which maps a refusal to a shortage, meet in Show; it sets the picture and calls
 * Show_Error_Popup, whose confirm button leads to GoToShop.
 */
namespace ZarnGame.Client;

/// <summary>The ways to the shop from other screens, also from a refusal for want of money.</summary>
public static class ShopWays
{
    extension(OverlapUIManager manager)
    {
        public bool IsShopOpen => SystemConstraintExcelManager.Instance.IsSystemAvalible(SystemConstraintExcelManager.shopConstraintID);

        public void Error_NoMoney() => manager.Show(ResourceShortage.Money);

        public void Error_NoCredit() => manager.Show(ResourceShortage.Credit);

        public void Error_NoDiamond() => manager.Show(ResourceShortage.Diamond);

        public void Error_NoGachaTicket() => manager.Show(ResourceShortage.GachaTicket);

        public void Show_Error_Popup(string title, string content, string button, EShopPanelAction action, bool useGoToShopAction)
        {
            // Without a way to the shop, the title alone appears as a passing message, and
            // content, button and action go unused.
            if (!useGoToShopAction)
            {
                manager.ShowLifeTimeMessage(title);
                return;
            }
            if (manager.PopupDirectly<ConfrimAndClosePopup>() is not { } popup) return;
            popup.SetText(content, title, button);
            popup.SetCallback_Confirm(() => manager.GoToShop(action));
        }

        public void GoToShop(EShopPanelAction action)
        {
            var shop = manager.GetPanel<ShopPanel>();
            // Set before the panel is shown, so that the action is already there when the shop
            // opens.
            shop.SetLastAction(action);
            // If the shop is already the current panel, closing the popups is enough to uncover
            // it.
            if (manager.currentPanel == shop) manager.ClearPopUp();
            else manager.ShowPanel<ShopPanel>();
        }

        private void Show(ResourceShortage shortage)
        {
            manager.GetPopup<ConfrimAndClosePopup>().picture.Sprite = GameSprites.Get(shortage.Picture);
            // A missing gacha ticket offers its popup even while the shop is locked; the other
            // shortages then show only their title.
            manager.Show_Error_Popup(shortage.Title, shortage.Content, shortage.Button, shortage.Action, !shortage.NeedsShop || manager.IsShopOpen);
        }
    }

    private sealed class ShortageHelp : IRefusalHelp
    {
        /// <summary>
        /// False means that the refusal isn't about a missing currency, and nothing has been shown.
        /// </summary>
        public bool TryHelp(OverlapUIManager screens, GameOPResultCode refusal)
        {
            if (ResourceShortage.Of(refusal) is not { } shortage) return false;
            screens.Show(shortage);
            return true;
        }
    }
}
