namespace ZarnGame.Client;

/// <summary>A pirate flag that shows for as long as its animation lasts. Nothing opens it.</summary>
public class PirateEventPanel : UIPopupBase
{
    public static PirateEventPanel? Instance => Screens.FindLoaded(nameof(PirateEventPanel)) as PirateEventPanel;

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        Screens.ClosePopupDirectly<PirateEventPanel>();
    }
}
