namespace ZarnGame.Client;

/// <summary>A pirate flag that shows for as long as its animation lasts. Nothing opens it.</summary>
public class PirateEventPanel : UIPopupBase
{
    public static PirateEventPanel? Instance => OverlapUIManager.Instance.FindLoaded(nameof(PirateEventPanel)) as PirateEventPanel;

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        OverlapUIManager.Instance.ClosePopupDirectly<PirateEventPanel>();
    }
}
