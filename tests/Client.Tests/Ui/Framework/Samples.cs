namespace ZarnGame;

// Screens as their makers would write them, for the tests of the framework. Each notes what it is told.

public interface INoting
{
    List<string> Notes { get; }
}

public abstract class SamplePopup : UIPopupBase, INoting
{
    public List<string> Notes { get; } = [];

    public override void OnShow() => Notes.Add("show");

    public override void OnShowOver()
    {
        base.OnShowOver();
        Notes.Add("shown");
    }

    public override void OnHide() => Notes.Add("hide");

    public override void OnPushedIntoPopupStack() => Notes.Add("covered");

    public override void OnHide_ByBlackBackground() => Notes.Add("pressed beside");
}

public sealed class PopupA : SamplePopup;

public sealed class PopupB : SamplePopup;

public sealed class PopupC : SamplePopup;

public abstract class SamplePanel : UIPanelBase
{
    public int ComingsBack { get; private set; }

    public int Starts { get; private set; }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        Starts++;
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        ComingsBack++;
    }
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
