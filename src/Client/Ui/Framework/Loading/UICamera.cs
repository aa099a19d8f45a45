using Engine;

namespace ZarnGame;

/// <summary>On the camera that draws the interface.</summary>
public class UICamera : Component
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static UICamera? mInstance;

    /// <summary>The last one made.</summary>
    public static UICamera? Instance => mInstance == null ? null : mInstance;

    [field: NotCopied]
    public Camera? camera { get; private set; }

    protected override void OnCreated()
    {
        mInstance = this;
        camera = GetComponent<Camera>();
    }
}
