using System.Numerics;
using SkiaSharp;

namespace Engine;

public enum CameraClear
{
    /// <summary>The background colour first.</summary>
    Color,

    /// <summary>On top of what cameras of lower depth drew.</summary>
    DepthOnly,
}

/// <summary>Called before and after a camera draws, on every component of the camera's object.</summary>
public interface ICameraHook
{
    void OnBeforeDraw(Camera camera);

    void OnAfterDraw(Camera camera);
}

/// <summary>Looks along its +z at the objects of its layers and draws them, on the screen or into a texture.</summary>
public sealed partial class Camera : Component
{
    public const string MainTag = "MainCamera";

    /// <summary>Every layer.</summary>
    public const int Everything = -1;

    [field: NotCopied]
    internal Painter Painter { get; } = new();

    /// <summary>The texture that holds its picture, and the key of that picture.</summary>
    [field: NotCopied]
    internal (RenderTexture?, ulong) DrawnInto { get; set; }

    internal bool ClearsWhole => Clear == CameraClear.Color && Viewport == new SKRect(0, 0, 1, 1);

    /// <summary>The enabled camera whose object has the tag "MainCamera", or <c>null</c>.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in World.Current.System<DrawingSystem>().Cameras)
            {
                if (camera.Object.Tag == MainTag) return camera;
            }
            return null;
        }
    }

    public bool Orthographic { get; set; } = true;

    /// <summary>Half the height it sees, in units of the world.</summary>
    public float OrthographicSize { get; set; } = 5;

    /// <summary>The angle from top to bottom, in degrees, when it isn't orthographic.</summary>
    public float FieldOfView { get; set; } = 60;

    public float NearClip { get; set; } = 0.1f;

    public float FarClip { get; set; } = 1000;

    /// <summary>Cameras with a higher depth draw later.</summary>
    public float Depth { get; set; }

    public CameraClear Clear { get; set; } = CameraClear.Color;

    public SKColor Background { get; set; } = SKColors.Black;

    /// <summary>The object layers it draws, one bit each; see <see cref="LayerNames.MaskOf"/>.</summary>
    public int Layers { get; set; } = Everything;

    /// <summary>The part of the screen or texture it fills, from 0 to 1, counted from the lower left.</summary>
    public SKRect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>
    /// Shifts the view to the right and up, in units of the world rounded to whole pixels. Unlike moving the camera, this keeps the cached pictures.
    /// Orthographic cameras only.
    /// </summary>
    public Vector2 Pan { get; set; }

    /// <summary>How far <see cref="Pan"/> will go to either side: the cached pictures reach that far beyond the view.</summary>
    public Vector2 PanRange { get; set; }

    /// <summary>Draws into it instead of the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>Copies all settings except name, transform and the enabled flag.</summary>
    public void CopyFrom(Camera other)
    {
        Orthographic = other.Orthographic;
        OrthographicSize = other.OrthographicSize;
        FieldOfView = other.FieldOfView;
        NearClip = other.NearClip;
        FarClip = other.FarClip;
        Depth = other.Depth;
        Clear = other.Clear;
        Background = other.Background;
        Layers = other.Layers;
        Viewport = other.Viewport;
        Pan = other.Pan;
        PanRange = other.PanRange;
        Target = other.Target;
    }

    /// <summary>
    /// Draws now, whether enabled or not: into its target, or on the screen's picture when this frame is drawing it.
    /// </summary>
    public void Render() => Object.World.System<DrawingSystem>().Render(this);

    protected internal override void OnEnabled() => Object.World.System<DrawingSystem>().Cameras.Add(this);

    protected internal override void OnDisabled()
    {
        Object.World.System<DrawingSystem>().Cameras.Remove(this);
        Painter.ReleasePictures();
    }
}
