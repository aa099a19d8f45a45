/*
 * Turns a refusal into either a short message or a popup whose button leads to the shop. Error
 * codes are first matched with a resource shortage, while the Error_ methods name theirs directly;
 * both ways meet in Show, which decides whether the popup is of use. GoToShop runs when the player
 * confirms.
 */
namespace ZarnGame;

/// <summary>Tells the player why something was refused, and leads to the shop when that would help.</summary>
public partial class OverlapUIManager
{
    public const string CategoryErrorDisplay = "CategoryErrorDisplay";

    public bool IsShopOpen => SystemConstraintExcelManager.Instance.IsSystemAvalible(SystemConstraintExcelManager.shopConstraintID);

    /// <summary>
    /// For a shortage, the time and the parameters are ignored.
    /// </summary>
    public void ShowErrorMessage(GameOPResultCode errorCode, float time = 1, params object[] paramList)
    {
        if (ResourceShortage.Of(errorCode) is { } shortage) Show(shortage);
        else ShowLifeTimeMessage(errorCode.getDisplayString(paramList), time);
    }

    public void Error_NoMoney() => Show(ResourceShortage.Money);

    public void Error_NoCredit() => Show(ResourceShortage.Credit);

    public void Error_NoDiamond() => Show(ResourceShortage.Diamond);

    public void Error_NoGachaTicket() => Show(ResourceShortage.GachaTicket);

    /// <summary>
    /// Without the shop action only the title appears, for one second; the content and button are
    /// dropped.
    /// </summary>
    public void Show_Error_Popup(string title, string content, string button, EShopPanelAction action, bool useGoToShopAction)
    {
        if (!useGoToShopAction)
        {
            ShowLifeTimeMessage(title, 1);
            return;
        }
        if (PopupDirectly<ConfrimAndClosePopup>() is not { } popup) return;
        popup.SetText(content, title, button);
        popup.SetCallback_Confirm(() => GoToShop(action));
    }

    /// <summary>
    /// A shortage that needs the shop while the shop is closed passes false, and so ends as the
    /// short message.
    /// </summary>
    private void Show(ResourceShortage shortage)
    {
        GetPopup<ConfrimAndClosePopup>().picture.Sprite = GameSprites.Get(shortage.Picture);
        Show_Error_Popup(shortage.Title, shortage.Content, shortage.Button, shortage.Action, !shortage.NeedsShop || IsShopOpen);
    }

    internal void GoToShop(EShopPanelAction action)
    {
        var shop = GetPanel<ShopPanel>();
        // Set even when the shop is already the current panel, which then isn't shown again.
        shop.SetLastAction(action);
        if (currentPanel != shop) ShowPanel<ShopPanel>();
        foreach (var popup in ElementClasses.WithRole(ScreenRoles.Purchase)) ClosePopupDirectly(popup.Name);
    }
}
