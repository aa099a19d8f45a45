using Engine;

namespace ZarnGame.Ui;

/// <summary>Runs the timed routines of code that is no component.</summary>
public sealed class CoroutineRunner : Component
{
    private static readonly WorldLocal<CoroutineRunner?> instance = new();

    public static CoroutineRunner Instance =>
        instance.Value == null
            ? instance.Value = new SceneObject(nameof(CoroutineRunner)) { KeepOnSceneChange = true }.AddComponent<CoroutineRunner>()
            : instance.Value;
}
