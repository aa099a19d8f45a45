using Engine;

namespace ZarnGame;

/// <summary>Runs the timed routines of code that is no component.</summary>
public sealed class CoroutineRunner : Component
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static CoroutineRunner? instance;

    public static CoroutineRunner Instance =>
        instance == null ? instance = new SceneObject(nameof(CoroutineRunner)) { KeepOnSceneChange = true }.AddComponent<CoroutineRunner>() : instance;
}
