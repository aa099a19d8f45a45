namespace ZarnGame.Ui;

/// <summary>Holds back the player's presses while something else moves.</summary>
public class EmptyPopupPanel : UIPopupBase
{
    public override bool AutoHideByBlackBackground => false;
}
