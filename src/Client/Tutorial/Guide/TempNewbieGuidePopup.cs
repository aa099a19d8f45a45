namespace ZarnGame.Client;

/// <summary>The rules in six pictures, for looking them up later.</summary>
public class TempNewbieGuidePopup : UIPopupBase
{
    public void OnClick_ClosePopup() => Screens.ClosePopup<TempNewbieGuidePopup>();
}
