using Engine;

namespace ZarnGame;

/// <summary>On the camera that draws the interface.</summary>
public class UICamera : Component
{
    private static readonly WorldLocal<UICamera?> mInstance = new();

    /// <summary>The last one made.</summary>
    public static UICamera? Instance => mInstance.Value == null ? null : mInstance.Value;

    [field: NotCopied]
    public Camera? camera { get; private set; }

    /// <summary>Shows a canvas over whatever the other cameras see, and the particles that stand on it.</summary>
    public static Camera Show(Canvas canvas)
    {
        var eye = new SceneObject(nameof(UICamera));
        var camera = eye.AddComponent<Camera>();
        // Ten units of the canvas are one of the world.
        (camera.OrthographicSize, camera.Depth, camera.Clear, camera.Layers) = (54, 100, CameraClear.DepthOnly, 0);
        eye.AddComponent<UICamera>();
        (canvas.Camera, canvas.Mode) = (camera, CanvasMode.Camera);
        return camera;
    }

    protected override void OnCreated()
    {
        mInstance.Value = this;
        camera = GetComponent<Camera>();
    }
}
