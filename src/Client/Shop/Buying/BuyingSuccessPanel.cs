/*
 * Tells of a finished purchase; OK only closes the popup.
 */
namespace ZarnGame.Client;

public class BuyingSuccessPanel : UIPopupBase
{
    public void OK() => Screens.ClosePopup<BuyingSuccessPanel>();
}
