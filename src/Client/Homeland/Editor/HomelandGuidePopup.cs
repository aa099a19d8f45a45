namespace ZarnGame.Client;

/// <summary>Explains the editor in four pictures.</summary>
public class HomelandGuidePopup : UIPopupBase
{
    public void OnClick_Close() => OverlapUIManager.Instance.ClosePopupDirectly(GetType());
}
