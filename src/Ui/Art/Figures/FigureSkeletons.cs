using System.Collections.Concurrent;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Moving figures for the stage. Every part is drawn once into a <see cref="FigureSheet"/>; from then on it is only moved, so that a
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
    /// The skeleton of a hero; all who show the hero share it. The very first time it takes about a tenth of a second, so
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
        Skeleton skeleton = new() { Name = hero };
        var front = Figure.Get(hero);
        foreach (var slot in FigureSlot.All)
        {
            var joint = front.JointOf(slot) - (slot.On is null ? default : front.JointOf(FigureSlot.Find(slot.On)));
            var scale = front.Height / UnitsPerStage;
            skeleton.Parts.Add(new(slot.Name, joint.X * scale, -joint.Y * scale, slot.On, slot.Order, slot.Hidden));
        }
        skeleton.Skins.Add(MakeSkin(hero, FigureView.Front, Front, detail));
        skeleton.Skins.Add(MakeSkin(hero, FigureView.Back, Back, detail));
        skeleton.Clips.AddRange(FigureClips.All);
        return skeleton;
    }

    private static SkeletonSkin MakeSkin(string hero, FigureView view, string name, float detail)
    {
        SkeletonSkin skin = new() { Name = name };
        var sheet = new FigureSheet(hero, view, detail);
        sheet.Bake();
        foreach (var slot in Figure.Get(hero, view).Slots) skin.Pictures[slot.Name] = sheet.PictureOf(slot);
        return skin;
    }
}
