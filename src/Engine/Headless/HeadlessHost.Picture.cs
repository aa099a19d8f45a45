using System.Numerics;

namespace Engine;

public sealed partial class HeadlessHost
{
    /// <summary>What a player would see now, as PNG; drawn in software, so the same world gives the same bytes.</summary>
    public byte[] Picture()
    {
        World.MakeCurrent();
        var picture = World.System<DrawingSystem>().Capture(World.Screen.Width, World.Screen.Height);
        try
        {
            Check();
            return picture.ToPng();
        }
        finally
        {
            picture.DestroyNow();
        }
    }

    /// <summary>Where the player would point to touch an object.</summary>
    public static Vector2 MiddleOf(SceneObject thing)
    {
        using var scope = thing.World.Enter();
        if (thing.Transform is RectTransform rect && thing.GetComponentInParent<Canvas>(includeInactive: true) is { } canvas)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            rect.GetWorldCorners(corners);
            var root = canvas.Root;
            var camera = root.IsFlat ? null : root.Camera != null ? root.Camera : Camera.Main;
            return ScreenPoints.FromWorld((corners[0] + corners[2]) / 2, camera);
        }
        var middle = thing.GetComponent<Renderer>() is { } seen ? seen.Bounds.Center : thing.Transform.Position;
        return ScreenPoints.FromWorld(middle, Camera.Main);
    }
}
