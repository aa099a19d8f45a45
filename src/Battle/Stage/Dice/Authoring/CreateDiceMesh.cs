/*
 * Builds a box from unit squares and gives it, with a texture for each side, to the MeshRenderer
 * of its object. Generate runs on creation, and its order matters: CreateVertice fills vertices
 * and cubeUV, CreateTriangle joins those points into one index list per side, and FacesOf turns
 * the lists into the squares to draw. Walls compute their indices from the order in which points
 * were added, whereas top and bottom look them up in cubeUV.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Builds a cube from a grid of squares, with one texture for each side: front, top, left, back, bottom, right.</summary>
public class CreateDiceMesh : Component
{
    private const int Front = 0, Top = 1, Left = 2, Back = 3, Bottom = 4, Right = 5;
    private const float PushForce = 10;

    public int xSize = 2;
    public int ySize = 2;
    public int zSize = 2;
    public float startHeight = 5;

    /// <summary>By side; without them the sides show 1, 2, 3, 6, 5 and 4 pips.</summary>
    public List<Texture> allTexs = [];

    [NotCopied] public readonly List<Vector3> vertices = [];

    /// <summary>For each side, three indices into <see cref="vertices"/> per triangle, clockwise from outside.</summary>
    [NotCopied] public readonly List<List<int>> triangles = [];

    /// <summary>The index of the vertex at each point of the grid.</summary>
    [NotCopied] private readonly Dictionary<(int X, int Y, int Z), int> cubeUV = [];

    /// <summary>
    /// The number of points around the box at one height: 2 * (2 + 2) = 8 for the default sizes.
    /// </summary>
    private int Ring => 2 * (xSize + zSize);

    public void Generate()
    {
        CreateVertice();
        CreateTriangle();
        var mr = GetComponent<MeshRenderer>()!;
        mr.Mesh = new Mesh([.. triangles.SelectMany(FacesOf)]);
        SetMaterials(mr);
    }

    /// <summary>A ring for each height, then the inner points of the top, then those of the bottom.</summary>
    public void CreateVertice()
    {
        vertices.Clear();
        cubeUV.Clear();
        for (var y = 0; y <= ySize; y++)
        {
            // These four loops go once around the outline, each leaving out the corner already
            // set, so that a height adds exactly Ring points: 3 + 2 + 2 + 1 = 8 by default.
            for (var x = 0; x <= xSize; x++) SetVertice(x, y, 0);
            for (var z = 1; z <= zSize; z++) SetVertice(xSize, y, z);
            for (var x = xSize - 1; x >= 0; x--) SetVertice(x, y, zSize);
            for (var z = zSize - 1; z > 0; z--) SetVertice(0, y, z);
        }

        // The rims already belong to the lowest and highest rings, so only inner points are added:
        // one for each lid by default, 26 points in all.
        foreach (var y in (int[])[ySize, 0])
        {
            for (var z = 1; z < zSize; z++)
            {
                for (var x = 1; x < xSize; x++) SetVertice(x, y, z);
            }
        }
    }

    public void CreateTriangle()
    {
        triangles.Clear();
        for (var side = Front; side <= Right; side++) triangles.Add([]);
        for (var y = 0; y < ySize; y++)
        {
            for (var step = 0; step < Ring; step++)
            {
                // By default steps 0 and 1 are Left (z = 0), 2 and 3 Front (x = xSize), 4 and 5
                // Right (z = zSize), 6 and 7 Back (x = 0).
                var side = step < xSize ? Left : step < xSize + zSize ? Front : step < 2 * xSize + zSize ? Right : Back;
                // The remainder closes the ring: after point 7 comes 0, not 8, which lies one
                // height up.
                var (here, next) = (y * Ring + step, y * Ring + (step + 1) % Ring);
                SetQuads(triangles[side], here, here + Ring, next, next + Ring);
            }
        }

        CreateTopFace(triangles[Top]);
        CreateBottomFace(triangles[Bottom]);
    }

    protected override void OnCreated() => Generate();

    protected override void OnStarted() => Transform.LocalPosition = new(0, startHeight, 0);

    /// <summary>The arrow keys push the cube about.</summary>
    protected override void OnFrame()
    {
        var input = Object.World.Input;
        Vector3 push = new(Axis(Key.Left, Key.Right), 0, Axis(Key.Down, Key.Up));
        // Scaling by the frame time makes the push add up to the same per second at any frame
        // rate; opposite keys cancel out.
        if (push != Vector3.Zero && GetComponent<RigidBody>() is { } rb) rb.AddImpulse(push * (PushForce * Clock.FrameTime));

        float Axis(Key less, Key more) => (input.IsHeld(more) ? 1 : 0) - (input.IsHeld(less) ? 1 : 0);
    }

    /// <summary>
    /// FacesOf relies on this order: the first three indices are a corner, the point above it and
    /// the point to its right.
    /// </summary>
    private static void SetQuads(List<int> tri, int c1, int c2, int c3, int c4) => tri.AddRange([c1, c2, c3, c3, c2, c4]);

    /// <summary>With the opposite winding.</summary>
    private static void SetQuadsRe(List<int> tri, int c1, int c2, int c3, int c4) => tri.AddRange([c1, c3, c2, c2, c3, c4]);

    private void CreateTopFace(List<int> tri) => CreateLid(tri, ySize, SetQuads);

    private void CreateBottomFace(List<int> tri) => CreateLid(tri, 0, SetQuadsRe);

    /// <summary>
    /// Rim and inner points lie in different stretches of the vertex list, so the indices come from
    /// cubeUV.
    /// </summary>
    private void CreateLid(List<int> tri, int y, Action<List<int>, int, int, int, int> addQuad)
    {
        for (var z = 0; z < zSize; z++)
        {
            for (var x = 0; x < xSize; x++) addQuad(tri, cubeUV[(x, y, z)], cubeUV[(x, y, z + 1)], cubeUV[(x + 1, y, z)], cubeUV[(x + 1, y, z + 1)]);
        }
    }

    private void SetVertice(int x, int y, int z)
    {
        cubeUV[(x, y, z)] = vertices.Count;
        // The halving is integer division: size 2 spans -1 to 1, size 3 spans -1 to 2.
        vertices.Add(new(x - xSize / 2, y - ySize / 2, z - zSize / 2));
    }

    private void SetMaterials(MeshRenderer mr)
    {
        int[] pips = [1, 2, 3, 6, 5, 4];
        // A short list is filled up with pips: with two textures, sides 2 to 5 show 3, 6, 5 and 4.
        for (var side = Front; side <= Right; side++) mr.SetTexture(side, side < allTexs.Count ? allTexs[side] : DieRenderer.PlainFace(pips[side]));
    }

    /// <summary>The renderer draws squares: each pair of triangles becomes one, showing its part of the side's texture.</summary>
    private IEnumerable<MeshFace> FacesOf(List<int> tri, int side)
    {
        // The first square's edges serve as axes for the whole side, so its squares must share one
        // orientation. An empty side would throw here, hence each size must be at least 1.
        var (up, right) = (vertices[tri[1]] - vertices[tri[0]], vertices[tri[2]] - vertices[tri[0]]);
        var inward = Vector3.Cross(right, up);
        // Height is negated so that the second coordinate grows downwards, as in the texture.
        var flat = tri.ConvertAll(i => new Vector2(Vector3.Dot(vertices[i], right), -Vector3.Dot(vertices[i], up)));
        var least = flat.Aggregate(Vector2.Min);
        var size = flat.Aggregate(Vector2.Max) - least;
        for (var i = 0; i < tri.Count; i += 6)
        {
            var middle = vertices[tri[i]] + (up + right) / 2;
            // Index i + 1 is the square's upper left point. On the default Left side the first
            // square has it at (-1, 0), with least (-1, -1) and size (2, 2), so it shows the
            // texture from (0, 0.5), half as wide and high.
            var corner = (flat[i + 1] - least) / size;
            Matrix4x4 place = new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, inward.X, inward.Y, inward.Z, 0, middle.X, middle.Y, middle.Z, 1);
            yield return new(place, Vector2.One, SKRect.Create(corner.X, corner.Y, 1 / size.X, 1 / size.Y), side);
        }
    }
}
