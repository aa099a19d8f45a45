using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Lies over the screen, which is dimmed behind it.</summary>
public abstract class UIPopupBase : UIBase
{
    /// <summary>Where the popup stands, in numbers of its own that lessons ask for.</summary>
    public int popupState;

    /// <summary>How many blurred pictures of the screen lie behind it.</summary>
    public int blackPanelNumberOfBlurs;

    /// <summary>The colour behind it; the manager sets it with each show.</summary>
    public SKColor ColorOfBlackPanel = new(0, 0, 0, 166);

    public bool m_AutoHideByBlackBackground = true;

    /// <summary>Closes by itself when a purchase finishes while it is on top.</summary>
    public virtual bool AutoCloseWhenBuyFinishUnderThisPopup => false;

    /// <summary>A press beside it does what the back key does.</summary>
    public virtual bool AutoHideByBlackBackground
    {
        get => m_AutoHideByBlackBackground;
        set => m_AutoHideByBlackBackground = value;
    }

    /// <summary>Opens and closes without the usual sound, because it has others.</summary>
    public virtual bool HasOwnSounds => false;

    public override void OnPress_SmartphonePrev() => OverlapUIManager.Instance.ClosePopupDirectly(GetType());
}
