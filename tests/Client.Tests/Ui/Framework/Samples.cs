/*
 * Supplies the small popups, panels, bar and tutorial manager that the framework tests put on
 * screen. The abstract bases override the life-cycle methods to record what reaches them, in
 * Notes, IsFilled or ComingsBack, while the sealed classes add nothing but a distinct type, since
 * the manager finds screens by type. A test shows or hides one through the manager and then reads
 * these records.
 */
namespace ZarnGame;

// Screens as their makers would write them, for the tests of the framework. Each notes what it is told.

public interface INoting
{
    List<string> Notes { get; }
}

/// <summary>Many screens fill themselves when their animation begins.</summary>
public interface IFilling
{
    bool IsFilled { get; }
}

public abstract class SamplePopup : UIPopupBase, INoting, IFilling
{
    public List<string> Notes { get; } = [];

    public bool IsFilled { get; private set; }

    public override void OnShow()
    {
        // Cleared on every show, so a true value means that the animation start was reached since
        // the latest show, not during an earlier one.
        IsFilled = false;
        Notes.Add("show");
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        IsFilled = true;
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        Notes.Add("shown");
    }

    public override void OnHide() => Notes.Add("hide");

    public override void OnPushedIntoPopupStack() => Notes.Add("covered");

    public override void OnPress_SmartphonePrev()
    {
        // Noted before the base reacts, so "back" precedes any "hide" which that reaction brings
        // about.
        Notes.Add("back");
        base.OnPress_SmartphonePrev();
    }
}

public sealed class PopupA : SamplePopup;

public sealed class PopupB : SamplePopup;

public sealed class PopupC : SamplePopup;

public abstract class SamplePanel : UIPanelBase, IFilling
{
    /// <summary>
    /// Counts every completed show, the first one included.
    /// </summary>
    public int ComingsBack { get; private set; }

    public bool IsFilled { get; private set; }

    public override void OnShow()
    {
        base.OnShow();
        IsFilled = false;
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        IsFilled = true;
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        ComingsBack++;
    }

    /// <summary>
    /// GetType gives the concrete class, so this shared override hides PanelB when PanelB is
    /// pressed, not the abstract base.
    /// </summary>
    public override void OnPress_SmartphonePrev() => OverlapUIManager.Instance.HidePanel(GetType());
}

public sealed class PanelA : SamplePanel;

public sealed class PanelB : SamplePanel;

public sealed class PanelC : SamplePanel;

/// <summary>Named as the lobby's tab is.</summary>
[ScreenRole(ScreenRoles.MainTab)]
public sealed class SampleMainTab : SamplePanel;

public sealed class SampleBar : UIBarBase;

public sealed class SampleLessons : TutorialRuntimeManager
{
    public int Looks { get; private set; }

    public bool Runs { get; set; }

    public override void RecheckTutorial() => Looks++;

    public override bool isRuningTutorial() => Runs;
}
