using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A die on the stage, as it lies or tumbles. At rest 1 looks up, 6 down, 2 to the east, 5 to the west, 3 to the
/// south and 4 to the north.
/// </summary>
public sealed class DieRenderer : MeshRenderer
{
    private const int Detail = 128;

    /// <summary>The values of a box's faces: front, right, back, left, top, bottom.</summary>
    private static readonly int[] Values = [3, 2, 4, 5, 1, 6];

    private static readonly ConcurrentDictionary<(int Value, SKColor Tint, SKColor Pips), Texture> Faces = new();

    private float size = 9.6f;
    private SKColor tint = DieDrawing.Ivory;
    private SKColor pips;

    /// <summary>Length of its side on the stage.</summary>
    public float Size
    {
        get => size;
        set
        {
            size = value;
            Shape();
        }
    }

    public SKColor Tint
    {
        get => tint;
        set
        {
            tint = value;
            Shape();
        }
    }

    /// <summary>Transparent for the usual colours.</summary>
    public SKColor Pips
    {
        get => pips;
        set
        {
            pips = value;
            Shape();
        }
    }

    protected override void OnCreated() => Shape();

    private void Shape()
    {
        Mesh = Mesh.Box(new Vector3(size), size * .17f);
        var look = Overrides ??= new MaterialProperties();
        look.SetFloat("_Outline", size * .05f);
        look.SetColor("_OutlineColor", Palette.Ink);
        look.SetColor("_BodyColor", tint == DieDrawing.Ivory ? tint.Mix(new(0xFFC9B8F5), .5f) : tint.Darker(.15f));
        look.SetFloat("_Shade", .8f);
        look.SetColor("_ShadeColor", new(0xFF8F78D8));
        for (var slot = 0; slot < Values.Length; slot++) SetTexture(slot, FaceOf(Values[slot], tint, pips));
    }

    /// <summary>The texture of an ivory die's face.</summary>
    public static Texture PlainFace(int value) => FaceOf(value, DieDrawing.Ivory, default);

    private static Texture FaceOf(int value, SKColor tint, SKColor pips) => Faces.GetOrAdd((value, tint, pips), static face =>
    {
        // The mesh shows the face without its round edges.
        var picture = PictureFile.Draw(Detail, Detail, canvas =>
        {
            canvas.Translate(Detail / 2f, Detail / 2f);
            DieFace.Draw(canvas, face.Value, Detail / .857f, face.Tint, face.Pips);
        });
        return new Texture(picture, $"die {face.Value}");
    });
}
