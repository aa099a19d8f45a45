using Engine;

namespace ZarnGame;

/// <summary>Chooses the lesson that is shown. Screens ask it to look again after every change.</summary>
public partial class TutorialRuntimeManager : Component
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static bool isSuppressed;
    [ThreadStatic] private static TutorialRuntimeManager? current;

    /// <summary>Off while screens change in several steps.</summary>
    public static bool ShouldCheckTutorial
    {
        get => !isSuppressed;
        set => isSuppressed = !value;
    }

    /// <summary>None before the main scene exists.</summary>
    public static TutorialRuntimeManager? instance => current == null ? null : current;

    public static void StaticRecheckTutorial()
    {
        if (ShouldCheckTutorial && instance is { } runtime) runtime.RecheckTutorial();
    }

    public virtual void RecheckTutorial() { }

    /// <summary>A lesson is on the screen.</summary>
    public virtual bool isRuningTutorial() => false;

    protected override void OnCreated() => current = this;
}
