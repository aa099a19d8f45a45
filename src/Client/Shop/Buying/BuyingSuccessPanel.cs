namespace ZarnGame.Client;

public class BuyingSuccessPanel : UIPopupBase
{
    public void OK() => OverlapUIManager.Instance.ClosePopup<BuyingSuccessPanel>();
}
