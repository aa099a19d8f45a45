using System.Numerics;

namespace Engine;

public enum CanvasMode
{
    /// <summary>Flat on the screen, over everything that cameras draw.</summary>
    Screen,

    /// <summary>Fills the view of its camera and stands in the common order of drawing.</summary>
    Camera,

    /// <summary>An object of the world like any other.</summary>
    World,
}

/// <summary>
/// Draws the graphics below it, in the order of the hierarchy. A canvas on top takes the size of the screen in
/// units of the reference resolution; one inside another keeps its rectangle and may set an order of its own.
/// </summary>
public sealed class Canvas : Component, ISorted
{
    /// <summary>Wider screens keep this height and see more to the sides; narrower ones keep the width.</summary>
    public static readonly Vector2 ReferenceSize = new(1920, 1080);

    private string sortingLayer = "";
    private CanvasMode mode = CanvasMode.Screen;
    private Camera? camera;
    private float planeDistance = 100;

    /// <summary>The graphics to draw, gathered anew in every frame.</summary>
    [field: NotCopied]
    internal List<StageGraphic> Graphics { get; } = [];

    public CanvasMode Mode
    {
        get => mode;
        set
        {
            mode = value;
            Fit();
        }
    }

    /// <summary>Without one, a camera's canvas lies flat on the screen.</summary>
    public Camera? Camera
    {
        get => IsOnTop ? camera : Root.Camera;
        set
        {
            camera = value;
            Fit();
        }
    }

    /// <summary>How far in front of its camera it stands.</summary>
    public float PlaneDistance
    {
        get => planeDistance;
        set
        {
            planeDistance = value;
            Fit();
        }
    }

    /// <summary>Gives a nested canvas its own sorting order. A root canvas always has one.</summary>
    public bool HasOwnOrder { get; set; }

    /// <summary>The name of a sorting layer, see <see cref="LayerNames.Sorting"/>.</summary>
    public string SortingLayer
    {
        get => sortingLayer;
        set
        {
            sortingLayer = value;
            LayerNumber = LayerNames.Sorting.NumberOf(value);
        }
    }

    public int LayerNumber { get; private set; } = int.MinValue;

    /// <summary>Higher numbers are drawn later, within the sorting layer.</summary>
    public int Order { get; set; }

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>No other canvas lies above it in the hierarchy.</summary>
    public bool IsOnTop => Above == null;

    /// <summary>The canvas that decides about mode and camera.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            while (root.Above is { } above) root = above;
            return root;
        }
    }

    private Canvas? Above => Object.Parent is { } parent ? parent.GetComponentInParent<Canvas>(includeInactive: true) : null;

    /// <summary>The canvas size for a screen of some width and height.</summary>
    public static Vector2 SizeFor(float aspect) => aspect >= ReferenceSize.X / ReferenceSize.Y
        ? new Vector2(ReferenceSize.Y * aspect, ReferenceSize.Y)
        : new Vector2(ReferenceSize.X, ReferenceSize.X / aspect);

    /// <summary>Takes the size and place that the screen and camera give a canvas on top.</summary>
    internal void Fit()
    {
        if (!Created || Destroyed || mode == CanvasMode.World || !IsOnTop || Transform is not RectTransform rect) return;
        var size = SizeFor(IsFlat ? Object.World.Screen.Aspect : camera!.Aspect);
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0.5f);
        rect.SizeDelta = size;
        if (IsFlat) Place(rect, Vector3.Zero, Quaternion.Identity, 1);
        else
        {
            var middle = camera!.ViewportToWorld(new Vector3(0.5f, 0.5f, PlaneDistance));
            var top = camera.ViewportToWorld(new Vector3(0.5f, 1, PlaneDistance));
            Place(rect, middle, camera.Transform.Rotation, Vector3.Distance(top, middle) * 2 / size.Y);
        }
    }

    /// <summary>Drawn after all cameras.</summary>
    internal bool IsFlat => mode == CanvasMode.Screen || (mode == CanvasMode.Camera && camera == null);

    /// <summary>Sets only the values that differ, because any change invalidates all descendants.</summary>
    private static void Place(RectTransform rect, Vector3 position, Quaternion rotation, float scale)
    {
        if (Vector3.DistanceSquared(rect.Position, position) > 1e-6f) rect.Position = position;
        if (MathF.Abs(Quaternion.Dot(rect.Rotation, rotation)) < 1 - 1e-6f) rect.Rotation = rotation;
        var above = rect.Parent is null ? Vector3.One : rect.Parent.WorldScale;
        rect.LocalScale = new Vector3(scale) / above;
    }

    protected internal override void OnCreated() => Fit();

    protected internal override void OnEnabled() => Object.World.System<DrawingSystem>().Canvases.Add(this);

    protected internal override void OnDisabled() => Object.World.System<DrawingSystem>().Canvases.Remove(this);
}
