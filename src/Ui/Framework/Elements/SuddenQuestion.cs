using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// A question that can open right under the pointer. For a moment it lets presses through to the dimming behind it, which ignores them: they were
/// meant for what lay there before. Later, a press beside it is the same as the back key.
/// </summary>
public abstract class SuddenQuestion : UIPopupBase
{
    /// <summary>Seconds in which nobody can have noticed that something under the pointer has changed.</summary>
    public const double TimeToReact = 0.25;

    [NotCopied] private double askedAt;
    [NotCopied] private CanvasGroup? group;

    public override bool AutoHideByBlackBackground => false;

    private bool IsNoticed => Object.World.Clock.RealTime - askedAt >= TimeToReact;

    public override void OnShow()
    {
        base.OnShow();
        askedAt = Object.World.Clock.RealTime;
        if (group == null) group = GetComponent<CanvasGroup>();
        if (group == null) group = Object.AddComponent<CanvasGroup>();
        group.BlocksHits = false;
    }

    public override void OnHide_ByBlackBackground()
    {
        if (IsNoticed) OnPress_SmartphonePrev();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (group != null) group.BlocksHits = IsNoticed;
    }
}
