using Engine;

namespace ZarnGame.Ui;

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
        camera.OrthographicSize = 54;
        camera.Depth = 100;
        camera.Clear = CameraClear.DepthOnly;
        camera.Layers = 0;
        eye.AddComponent<UICamera>();
        canvas.Camera = camera;
        canvas.Mode = CanvasMode.Camera;
        return camera;
    }

    protected override void OnCreated()
    {
        mInstance.Value = this;
        camera = GetComponent<Camera>();
    }
}
