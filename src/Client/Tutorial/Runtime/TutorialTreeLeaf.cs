using Engine;

namespace ZarnGame.Client;

/// <summary>The root of a leaf's template.</summary>
[NeedsRect]
public class TutorialTreeLeaf : Component
{
    /// <summary>Rechecks in every frame, for a leaf whose conditions change without a click or a change of screen.</summary>
    public bool checkFinishInUpdate;

    /// <summary>For a mere hint: Escape still reaches the screens.</summary>
    public bool letsBackKeyThrough;

    [NotCopied] public TutorialDataLeaf dataLeaf = null!;

    /// <summary>The object that an action's <c>objParam</c> names, active or not; <c>null</c> if there is none.</summary>
    public SceneObject? FindObject(string name) =>
        Object.GetComponentsInChildren<Transform>(includeInactive: true).FirstOrDefault(child => child.Name == name) is { } found ? found.Object : null;
}
