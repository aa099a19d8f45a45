namespace ZarnGame.Ui;

/// <summary>Shown over the battle for a moment.</summary>
public abstract class UICutInBase : UIPopupBase
{
    public override bool AutoHideByBlackBackground => false;
}
