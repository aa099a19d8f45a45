using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Where a camera stands and how it maps the world to pixels of its picture.</summary>
internal readonly struct CameraView
{
    /// <summary>From the world to x, y (down) and w, as pixels times w; z grows with the distance.</summary>
    private readonly Matrix4x4 toPixels;

    public CameraView(in Matrix4x4 worldToCamera, in Matrix4x4 projection, SKRect viewport)
    {
        Viewport = Window = viewport;
        // Points come out between -1 and 1, y up, and still have to be divided by w.
        var toViewport = new Matrix4x4(
            viewport.Width / 2, 0, 0, 0,
            0, -viewport.Height / 2, 0, 0,
            0, 0, 1, 0,
            viewport.MidX, viewport.MidY, 0, 1);
        toPixels = worldToCamera * projection * toViewport;
    }

    /// <summary>The pixels that are listed and cached. For a camera that pans, they reach beyond <see cref="Window"/>.</summary>
    public SKRect Viewport { get; init; }

    /// <summary>The part of the canvas that is drawn on.</summary>
    public SKRect Window { get; }

    /// <summary>Subtracted from every pixel when it is drawn on the canvas.</summary>
    public SKPoint Shift { get; init; }

    /// <summary>Pixels, y down, and the distance from the camera where the projection knows it.</summary>
    public Vector3 ToPixels(Vector3 world)
    {
        var point = Vector4.Transform(new Vector4(world, 1), toPixels);
        return new Vector3(point.X / point.W, point.Y / point.W, point.Z / point.W);
    }

    /// <summary>
    /// The matrix from an object's plane (origin at the given point, y down) to pixels; it lets flat drawings lie on the ground or stand upright.
    /// </summary>
    public SKMatrix PlaneToPixels(in Matrix4x4 localToWorld, SKPoint origin)
    {
        var m = localToWorld * toPixels;
        return new SKMatrix(
            m.M11, -m.M21, (origin.X * m.M11) + (origin.Y * m.M21) + m.M41,
            m.M12, -m.M22, (origin.X * m.M12) + (origin.Y * m.M22) + m.M42,
            m.M14, -m.M24, (origin.X * m.M14) + (origin.Y * m.M24) + m.M44);
    }

    /// <summary>The pixels that an area covers at most; all of them when it reaches behind the camera.</summary>
    public SKRect Cover(in SKMatrix plane, SKRect area)
    {
        if (plane.Persp0 != 0 || plane.Persp1 != 0)
        {
            for (var corner = 0; corner < 4; corner++)
            {
                var x = corner % 2 == 0 ? area.Left : area.Right;
                var y = corner < 2 ? area.Top : area.Bottom;
                if ((plane.Persp0 * x) + (plane.Persp1 * y) + plane.Persp2 <= 1e-4f) return Viewport;
            }
        }
        else if (plane.Persp2 <= 0) return SKRect.Empty;
        return plane.MapRect(area);
    }
}
