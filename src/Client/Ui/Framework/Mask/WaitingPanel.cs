namespace ZarnGame;

/// <summary>Stands until an answer of the server comes: whoever asked closes it, and nobody else.</summary>
public class WaitingPanel : UIPopupBase
{
    public override bool AutoHideByBlackBackground => false;

    /// <summary>What was asked for would never be applied if the player could leave.</summary>
    public override void OnPress_SmartphonePrev() { }
}
