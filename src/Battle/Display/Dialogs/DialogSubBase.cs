using Engine;

namespace ZarnGame.Battle;

/// <summary>One of the things that a bubble over a player can show.</summary>
public class DialogSubBase : Component
{
    public EDialogSubType type;

    /// <summary>Seconds until the bubble closes.</summary>
    public float showTime;

    public virtual void OnShow() { }

    public virtual void BeforeClose() { }
}
