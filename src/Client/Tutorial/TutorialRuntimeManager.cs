using Engine;

namespace ZarnGame;

/// <summary>Chooses the lesson that is shown. Screens ask it to look again after every change.</summary>
public partial class TutorialRuntimeManager : Component
{
    private static readonly WorldLocal<bool> isSuppressed = new();
    private static readonly WorldLocal<TutorialRuntimeManager?> current = new();

    /// <summary>Off while screens change in several steps.</summary>
    public static bool ShouldCheckTutorial
    {
        get => !isSuppressed.Value;
        set => isSuppressed.Value = !value;
    }

    /// <summary><c>null</c> before the main scene exists.</summary>
    public static TutorialRuntimeManager? instance => current.Value == null ? null : current.Value;

    public static void StaticRecheckTutorial()
    {
        if (ShouldCheckTutorial && instance is { } runtime) runtime.RecheckTutorial();
    }

    public virtual void RecheckTutorial() { }

    /// <summary>A lesson is on the screen.</summary>
    public virtual bool isRuningTutorial() => false;

    protected override void OnCreated() => current.Value = this;
}
