namespace ZarnGame.Ui;

/// <summary>A full screen. One is current at a time; the others wait in the manager's stack.</summary>
public abstract class UIPanelBase : UIBase
{
    /// <summary>Where the panel stands, in numbers of its own that lessons ask for.</summary>
    public int tutorailPanelState;

    /// <summary>Toasts appear near the lower edge while this panel is current.</summary>
    public virtual bool ShowsToastsLow => false;
}
