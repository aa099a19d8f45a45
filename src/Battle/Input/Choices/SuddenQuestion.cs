using Engine;

namespace ZarnGame.Battle;

/// <summary>A question that can open right under the pointer. A click that comes too soon was meant for what lay there before.</summary>
public abstract class SuddenQuestion : UIPopupBase
{
    /// <summary>Seconds in which nobody can have noticed that something under the pointer has changed.</summary>
    public const double TimeToReact = 0.3;

    [NotCopied] private double askedAt;

    protected bool IsTooSoon => Object.World.Clock.RealTime - askedAt < TimeToReact;

    public override void OnShow()
    {
        base.OnShow();
        askedAt = Object.World.Clock.RealTime;
    }
}
