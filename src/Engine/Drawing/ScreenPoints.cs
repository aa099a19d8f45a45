using System.Numerics;

namespace Engine;

/// <summary>
/// Between points of the screen (pixels from the lower left corner) and rectangles, seen through a camera; without
/// one, as they lie flat on the screen.
/// </summary>
public static class ScreenPoints
{
    /// <summary>Where a point of the world is seen.</summary>
    public static Vector2 FromWorld(Vector3 world, Camera? camera)
    {
        if (camera != null)
        {
            var seen = camera.WorldToScreen(world);
            return new Vector2(seen.X, seen.Y);
        }
        var screen = World.Current.Screen;
        return (new Vector2(world.X, world.Y) / FlatUnitsPerPixel(screen)) + (screen.Size / 2);
    }

    /// <summary>The line through all points of the world that are seen at a point.</summary>
    public static Ray ToRay(Vector2 point, Camera? camera)
    {
        if (camera != null) return camera.ScreenToRay(point);
        var screen = World.Current.Screen;
        var flat = (point - (screen.Size / 2)) * FlatUnitsPerPixel(screen);
        return new Ray(new Vector3(flat, -10000), Vector3.UnitZ);
    }

    /// <summary>The point of a rectangle's plane that is seen there; false when the plane is seen edge-on or lies behind.</summary>
    public static bool ToWorld(Transform plane, Vector2 point, Camera? camera, out Vector3 world)
    {
        var ray = ToRay(point, camera);
        var normal = plane.Forward;
        var slope = Vector3.Dot(ray.Direction, normal);
        var distance = Vector3.Dot(plane.Position - ray.Origin, normal) / slope;
        world = MathF.Abs(slope) < 1e-6f ? default : ray.PointAt(distance);
        return MathF.Abs(slope) >= 1e-6f && distance >= 0;
    }

    /// <summary>The same, counted from the rectangle's pivot in its own units.</summary>
    public static bool ToLocal(Transform plane, Vector2 point, Camera? camera, out Vector2 local)
    {
        var hit = ToWorld(plane, point, camera, out var world);
        var inside = hit ? plane.InverseTransformPoint(world) : default;
        local = new Vector2(inside.X, inside.Y);
        return hit;
    }

    public static bool IsInside(RectTransform rect, Vector2 point, Camera? camera)
    {
        if (!ToLocal(rect, point, camera, out var local)) return false;
        var (min, size) = rect.LocalRect;
        return local.X >= min.X && local.Y >= min.Y && local.X <= min.X + size.X && local.Y <= min.Y + size.Y;
    }

    internal static CameraView FlatView(ScreenSize screen, SkiaSharp.SKRect pixels)
    {
        var half = screen.Size * FlatUnitsPerPixel(screen) / 2;
        return new CameraView(Matrix4x4.Identity, Matrix4x4.CreateScale(1 / half.X, 1 / half.Y, 1), pixels);
    }

    private static float FlatUnitsPerPixel(ScreenSize screen) => Canvas.SizeFor(screen.Aspect).Y / screen.Height;
}
