using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Between the world, the screen (pixels from the lower left corner) and the viewport (0 to 1).</summary>
public sealed partial class Camera
{
    /// <summary>Size of its picture in pixels.</summary>
    public int PixelWidth => (int)MathF.Round(PixelArea.Width);

    public int PixelHeight => (int)MathF.Round(PixelArea.Height);

    public float Aspect => PixelArea.Width / PixelArea.Height;

    /// <summary>Its part of the screen or texture in pixels, y down.</summary>
    internal SKRect PixelArea
    {
        get
        {
            var (width, height) = TargetSize;
            return new SKRect(Viewport.Left * width, (1 - Viewport.Bottom) * height, Viewport.Right * width, (1 - Viewport.Top) * height);
        }
    }

    private (float Width, float Height) TargetSize =>
        Target == null ? (Object.World.Screen.Width, Object.World.Screen.Height) : (Target.Width, Target.Height);

    /// <summary>Pixels, and as z the distance in front of the camera.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var pixel = View.ToPixels(world);
        return new Vector3(pixel.X, TargetSize.Height - pixel.Y, DistanceTo(world));
    }

    /// <summary>The point of the world behind a pixel, z units in front of the camera.</summary>
    public Vector3 ScreenToWorld(Vector3 screen) => ViewportToWorld(ScreenToViewport(screen));

    public Vector3 WorldToViewport(Vector3 world) => ScreenToViewport(WorldToScreen(world));

    public Vector3 ViewportToWorld(Vector3 viewport)
    {
        var half = HalfSizeAt(viewport.Z);
        var local = new Vector3(((viewport.X * 2) - 1) * half.X, ((viewport.Y * 2) - 1) * half.Y, viewport.Z);
        return Transform.Position + Vector3.Transform(local + RoundedPan, Transform.Rotation);
    }

    public Vector3 ScreenToViewport(Vector3 screen)
    {
        var area = PixelArea;
        var bottom = TargetSize.Height - area.Bottom;
        return new Vector3((screen.X - area.Left) / area.Width, (screen.Y - bottom) / area.Height, screen.Z);
    }

    /// <summary>The line from the camera through a pixel.</summary>
    public Ray ScreenToRay(Vector2 screen)
    {
        var from = ScreenToWorld(new Vector3(screen, NearClip));
        var to = ScreenToWorld(new Vector3(screen, NearClip + 1));
        return new Ray(from, Vector3.Normalize(to - from));
    }

    /// <summary>How far in front of the camera a point lies.</summary>
    public float DistanceTo(Vector3 world) => Vector3.Dot(world - Transform.Position, Transform.Forward);

    internal CameraView View => ViewFor(PixelArea);

    /// <summary>The same picture as <see cref="View"/>, but what it lists doesn't depend on <see cref="Pan"/>, which only shifts the result.</summary>
    internal CameraView CachedView
    {
        get
        {
            if (Pan == default && PanRange == default) return View;
            var pan = Vector2.Round(Pan * PixelsPerUnit);
            var margin = Vector2.Max(Vector2.Round(PanRange * PixelsPerUnit), Vector2.Abs(pan));
            return ViewFor(PixelArea, pan: default) with { Viewport = SKRect.Inflate(PixelArea, margin.X, margin.Y), Shift = new(pan.X, -pan.Y) };
        }
    }

    private float PixelsPerUnit => PixelArea.Height / (2 * OrthographicSize);

    private Vector3 RoundedPan => Pan == default ? default : new(Vector2.Round(Pan * PixelsPerUnit) / PixelsPerUnit, 0);

    internal CameraView ViewFor(SKRect pixels) => ViewFor(pixels, RoundedPan);

    private CameraView ViewFor(SKRect pixels, Vector3 pan)
    {
        // The object's scale doesn't shrink what a camera sees.
        var rotation = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Transform.Rotation));
        var toCamera = Matrix4x4.CreateTranslation(-Transform.Position) * rotation;
        toCamera.Translation -= pan;
        var half = HalfSizeAt(1);
        var projection = Orthographic
            ? new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1)
            : new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, 1, 1, 0, 0, 0, 0);
        return new CameraView(toCamera, projection, pixels);
    }

    /// <summary>Half the width and height that it sees at a distance.</summary>
    private Vector2 HalfSizeAt(float distance)
    {
        var height = Orthographic ? OrthographicSize : distance * MathF.Tan(FieldOfView * MathF.PI / 360);
        return new Vector2(height * Aspect, height);
    }
}
