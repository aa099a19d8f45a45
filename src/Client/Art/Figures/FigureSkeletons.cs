using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>
/// Moving figures for the stage. Every part is drawn once into a picture; from then on it is only moved, so that a
/// figure costs next to nothing.
/// </summary>
public static class FigureSkeletons
{
    /// <summary>Lengths of the drawings that make one unit of the stage: a figure is a little wider than its slot.</summary>
    public const float UnitsPerStage = 22.5f;

    /// <summary>The skin of a figure that looks away from us. The first skin looks at us and to the right.</summary>
    public const string Back = "back";

    private const string Front = "front";

    /// <summary>The parts that all heroes have, without pictures: for templates, whose heroes come later.</summary>
    public static readonly Skeleton Unseen = MakeUnseen();

    /// <summary>
    /// Pixels for each length of the drawings. At board size a picture, or its next smaller copy, is then shrunk by a
    /// third, which stays sharper than one that fits exactly and lies between the pixels. The same holds on screens
    /// with twice the reference resolution.
    /// </summary>
    private const float BoardDetail = 1.4f;

    private static readonly ConcurrentDictionary<(string Hero, float Detail), Lazy<Skeleton>> Made = new();

    /// <summary>
    /// The skeleton of a hero; all who show the hero share it. The first time it takes about a tenth of a second, so
    /// loading screens ask for it ahead, on any thread.
    /// </summary>
    /// <param name="detail">Two for figures that stand large beside texts.</param>
    /// <exception cref="ArgumentException">There is no such hero.</exception>
    public static Skeleton Get(string hero, float detail = BoardDetail) =>
        Made.GetOrAdd((hero, detail), static key => new(() => Make(key.Hero, key.Detail))).Value;

    private static Skeleton MakeUnseen()
    {
        Skeleton skeleton = new() { Name = "Figure" };
        foreach (var slot in FigureSlot.All) skeleton.Parts.Add(new(slot.Name, 0, 0, slot.On, slot.Order, slot.Hidden));
        return skeleton;
    }

    private static Skeleton Make(string hero, float detail)
    {
        GameFonts.Use();
        Skeleton skeleton = new() { Name = hero };
        var front = Figure.Get(hero);
        foreach (var slot in FigureSlot.All)
        {
            var joint = front.JointOf(slot) - (slot.On is null ? default : front.JointOf(FigureSlot.Find(slot.On)));
            var scale = front.Height / UnitsPerStage;
            skeleton.Parts.Add(new(slot.Name, joint.X * scale, -joint.Y * scale, slot.On, slot.Order, slot.Hidden));
        }
        skeleton.Skins.Add(MakeSkin(front, Front, detail));
        skeleton.Skins.Add(MakeSkin(Figure.Get(hero, FigureView.Back), Back, detail));
        skeleton.Clips.AddRange(FigureClips.All);
        return skeleton;
    }

    private static SkeletonSkin MakeSkin(Figure figure, string name, float detail)
    {
        SkeletonSkin skin = new() { Name = name };
        foreach (var slot in figure.Slots)
        {
            var outline = figure.HasOutline(slot) ? Draw(figure, slot, detail, outline: true) : null;
            skin.Pictures[slot.Name] = new(Draw(figure, slot, detail, outline: false), outline);
        }
        skin.PackPictures();
        return skin;
    }

    private static Sprite Draw(Figure figure, FigureSlot slot, float detail, bool outline)
    {
        // A clear border of at least a pixel: the renderer smooths no edges.
        var area = figure.BoundsOf(slot).Grow((outline ? Figure.Outline : 2) + 3 / detail);
        var scale = figure.Height * detail;
        var (width, height) = ((int)MathF.Ceiling(area.Width * scale), (int)MathF.Ceiling(area.Height * scale));
        var picture = PictureFile.Draw(width, height, canvas =>
        {
            canvas.Scale(scale);
            canvas.Translate(-area.Left, -area.Top);
            figure.DrawSlot(canvas, slot, outline);
        });
        var joint = figure.JointOf(slot);
        return new Sprite(new Texture(picture, slot.Name))
        {
            PixelsPerUnit = UnitsPerStage * detail,
            Pivot = new Vector2((joint.X - area.Left) * scale / width, 1 - (joint.Y - area.Top) * scale / height),
        };
    }
}
