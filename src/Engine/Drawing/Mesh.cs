using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A flat face of a mesh.</summary>
/// <param name="Place">From the face's own plane (x right, y up, seen against z) to the object.</param>
/// <param name="Size">Its width and height about the middle.</param>
/// <param name="Part">The part of the texture it shows, from 0 to 1, y down.</param>
/// <param name="Slot">Which of the renderer's materials it shows.</param>
public readonly record struct MeshFace(Matrix4x4 Place, Vector2 Size, SKRect Part, int Slot);

/// <summary>A solid made of flat faces, none of which hides another: a tile, a die, a card with two sides.</summary>
public sealed class Mesh
{
    private static readonly SKRect Whole = new(0, 0, 1, 1);

    public Mesh(IReadOnlyList<MeshFace> faces, float radius = 0)
    {
        Faces = faces;
        Radius = radius;
        foreach (var face in faces) HalfSize = Vector3.Max(HalfSize, Reach(face));
    }

    public IReadOnlyList<MeshFace> Faces { get; }

    /// <summary>Edges are rounded: the faces are smaller by it, and between them the body is seen.</summary>
    public float Radius { get; }

    /// <summary>How far it reaches from the middle.</summary>
    public Vector3 HalfSize { get; }

    /// <summary>One face that lies on the ground and is seen from above.</summary>
    public static Mesh Ground(float width, float depth) =>
        new([new MeshFace(Matrix4x4.CreateRotationX(MathF.PI / 2), new Vector2(width, depth), Whole, 0)]);

    /// <summary>Six faces, one material each: front, right, back, left, top, bottom.</summary>
    public static Mesh Box(Vector3 size, float radius = 0)
    {
        var half = size / 2;
        var faces = new MeshFace[6];
        for (var i = 0; i < 4; i++)
        {
            var turn = Matrix4x4.CreateRotationY(-i * MathF.PI / 2);
            var away = i % 2 == 0 ? half.Z : half.X;
            faces[i] = new MeshFace(Matrix4x4.CreateTranslation(0, 0, -away) * turn, new Vector2(i % 2 == 0 ? size.X : size.Z, size.Y), Whole, i);
        }
        for (var i = 4; i < 6; i++)
        {
            var turn = Matrix4x4.CreateRotationX(i == 4 ? MathF.PI / 2 : -MathF.PI / 2);
            faces[i] = new MeshFace(Matrix4x4.CreateTranslation(0, 0, -half.Y) * turn, new Vector2(size.X, size.Z), Whole, i);
        }
        return new Mesh(faces, radius);
    }

    private static Vector3 Reach(in MeshFace face)
    {
        var reach = Vector3.Zero;
        for (var corner = 0; corner < 4; corner++)
        {
            var point = new Vector3(corner % 2 == 0 ? -face.Size.X / 2 : face.Size.X / 2, corner < 2 ? -face.Size.Y / 2 : face.Size.Y / 2, 0);
            reach = Vector3.Max(reach, Vector3.Abs(Vector3.Transform(point, face.Place)));
        }
        return reach;
    }
}
