namespace ZarnGame;

/// <summary>Shown until the server answers; only the caller closes it.</summary>
public class WaitingPanel : UIPopupBase
{
    public override bool AutoHideByBlackBackground => false;

    /// <summary>What was asked for would never be applied if the player could leave.</summary>
    public override void OnPress_SmartphonePrev() { }
}
