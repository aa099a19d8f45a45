namespace ZarnGame.Client;

/// <summary>Explains the editor in four pictures.</summary>
public class HomelandGuidePopup : UIPopupBase
{
    public void OnClick_Close() => Screens.ClosePopupDirectly(GetType());
}
