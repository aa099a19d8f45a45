using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws a mesh face by face, each in its own perspective; faces that look away are left out. Properties:
/// "_MainTex", "_Outline" (width around the whole) and "_OutlineColor", "_BodyColor" between rounded faces,
/// "_Shade" and "_ShadeColor" for sides that look away from the light.
/// </summary>
public class MeshRenderer : Renderer
{
    // Light from the viewer's upper left.
    private static readonly Vector3 Light = Vector3.Normalize(new Vector3(-0.5f, 0.75f, -0.4f));

    [NotCopied] private readonly List<SKPoint> outline = [];
    private readonly List<Texture?> textures = [];
    private Mesh? mesh;

    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            Redraw();
        }
    }

    internal override long Stamp
    {
        get
        {
            var stamp = base.Stamp;
            foreach (var texture in textures)
            {
                if (texture != null) stamp = Math.Max(stamp, texture.Stamp);
            }
            return stamp;
        }
    }

    /// <summary>Gives the faces of a slot their own texture; without one they show the material's.</summary>
    public void SetTexture(int slot, Texture? texture)
    {
        while (textures.Count <= slot) textures.Add(null);
        textures[slot] = texture;
        Redraw();
    }

    public override Bounds Bounds
    {
        get
        {
            var half = mesh is null ? Vector3.Zero : mesh.HalfSize;
            var bounds = new Bounds(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));
            for (var corner = 0; corner < 8; corner++)
            {
                var point = Transform.TransformPoint(Corner(half, corner));
                bounds = new Bounds(Vector3.Min(bounds.Min, point), Vector3.Max(bounds.Max, point));
            }
            return bounds;
        }
    }

    protected internal override SKRect DrawnArea
    {
        get
        {
            var half = mesh is null ? Vector3.Zero : mesh.HalfSize;
            return new SKRect(-half.X, -half.Y, half.X, half.Y);
        }
    }

    internal override bool IsSolid => true;

    internal override SKRect CoverIn(in CameraView view, in SKMatrix plane)
    {
        if (mesh is null) return SKRect.Empty;
        var around = Values.Float("_Outline");
        var half = mesh.HalfSize + new Vector3(around);
        var cover = SKRect.Empty;
        for (var corner = 0; corner < 8; corner++)
        {
            var point = view.ToPixels(Transform.TransformPoint(Corner(half, corner)));
            var pixel = new SKRect(point.X - 1, point.Y - 1, point.X + 1, point.Y + 1);
            cover = corner == 0 ? pixel : SKRect.Union(cover, pixel);
        }
        return cover;
    }

    protected internal override void Draw(Brush brush)
    {
        if (mesh is null) return;
        var width = brush.Values.Float("_Outline");
        if (mesh.Radius > 0 || width > 0) DrawBody(brush, width);
        var shade = brush.Values.Float("_Shade");
        foreach (var face in mesh.Faces)
        {
            if (!brush.UsePlane(face.Place)) continue;
            if (shade > 0) DrawShaded(brush, face, shade);
            else DrawFace(brush, face);
        }
    }

    private void DrawFace(Brush brush, in MeshFace face)
    {
        var area = AreaOf(face);
        var texture = face.Slot < textures.Count && textures[face.Slot] is { } own ? own : brush.Values.Texture("_MainTex");
        if (texture == null)
        {
            if (mesh!.Radius == 0) brush.DrawRect(area);
            return;
        }
        var part = face.Part;
        var from = new SKRect(part.Left * texture.Width, part.Top * texture.Height, part.Right * texture.Width, part.Bottom * texture.Height);
        brush.DrawImage(texture, from, area);
    }

    private void DrawShaded(Brush brush, in MeshFace face, float shade)
    {
        var normal = Vector3.Normalize(Vector3.TransformNormal(-Vector3.UnitZ, face.Place * Transform.LocalToWorld));
        // Lit in camera space, so that the light keeps its side when the camera orbits the board.
        if (brush.Camera is { } camera) normal = Vector3.Transform(normal, Quaternion.Conjugate(camera.Transform.Rotation));
        var amount = shade * Math.Clamp((1 - Vector3.Dot(normal, Light)) / 2, 0, 1);
        var color = brush.Values.Color("_ShadeColor", SKColors.Black);

        var before = brush.Paint.ColorFilter;
        using var shadow = SKColorFilter.CreateBlendMode(color.WithAlpha((byte)(amount * color.Alpha)), SKBlendMode.SrcATop);
        using var both = before is null ? null : SKColorFilter.CreateCompose(shadow, before);
        brush.Paint.ColorFilter = both ?? shadow;
        DrawFace(brush, face);
        brush.Paint.ColorFilter = before;
    }

    /// <summary>The outline of the whole, and what is seen between rounded faces.</summary>
    private void DrawBody(Brush brush, float width)
    {
        brush.UsePixels();
        // A wider body under the body itself: much faster than a stroke, and as round.
        if (width > 0) FillBody(brush, mesh!.Radius + width, brush.Values.Color("_OutlineColor", SKColors.Black));
        if (mesh!.Radius > 0) FillBody(brush, mesh.Radius, brush.Values.Color("_BodyColor", SKColors.White));
    }

    private void FillBody(Brush brush, float radius, SKColor color)
    {
        radius *= brush.PixelsPerUnitAt(Transform.Position);
        var inner = mesh!.HalfSize - new Vector3(mesh.Radius);
        outline.Clear();
        for (var corner = 0; corner < 8; corner++)
        {
            ConvexOutline.AddCircle(outline, brush.ToPixels(Transform.TransformPoint(Corner(inner, corner))), radius);
        }
        using var path = ConvexOutline.Around(outline);
        var paint = brush.Paint;
        var before = paint.Color;
        paint.Color = brush.Fade(color);
        brush.Canvas.DrawPath(path, paint);
        paint.Color = before;
    }

    private SKRect AreaOf(in MeshFace face)
    {
        // Half the radius: the face reaches into the bend, where it still looks flat.
        var half = (face.Size / 2) - new Vector2(mesh!.Radius / 2);
        return new SKRect(-half.X, -half.Y, half.X, half.Y);
    }

    private static Vector3 Corner(Vector3 half, int corner) =>
        new((corner & 1) == 0 ? -half.X : half.X, (corner & 2) == 0 ? -half.Y : half.Y, (corner & 4) == 0 ? -half.Z : half.Z);
}
