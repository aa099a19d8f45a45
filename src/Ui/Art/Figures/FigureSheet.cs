/*
 * Packs the outlines and pictures of a figure's slots into one texture and cuts sprites from it
 * that turn about their joints. The constructor measures and arranges the parts; the pixels come
 * from the cache on disk or from Draw, which also fills that cache. Parts and places share their
 * indices, so neither may be reordered afterwards.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The parts of one side of a hero on a common picture. It is drawn once, kept on disk, and read when it is shown.</summary>
internal sealed class FigureSheet
{
    private static readonly Lazy<SpriteCache> Files = new(static () => new(SpriteStore.DefaultCacheFolder));

    private readonly Figure figure;
    private readonly float detail;
    private readonly string source;
    private readonly StoredTexture texture;
    private readonly List<Part> parts = [];
    private readonly SKPointI[] places;

    public FigureSheet(string hero, FigureView view, float detail)
    {
        figure = Figure.Get(hero, view);
        this.detail = detail;
        source = $"figure {hero} {view} {detail}";
        foreach (var slot in figure.Slots)
        {
            if (figure.HasOutline(slot)) parts.Add(Measure(slot, isOutline: true));
            parts.Add(Measure(slot, isOutline: false));
        }
        places = SpriteSheet.Arrange([.. parts.Select(static part => part.Size)], out var size);
        texture = new(hero, size.Width, size.Height, isHalf =>
        {
            if (Files.Value.Read(source, isHalf) is { } kept) return kept;
            var drawn = Draw();
            if (!isHalf) return drawn;
            // Draw has already stored both sizes, so the full one can go once it is halved.
            using (drawn) return PictureFile.Halve(drawn);
        });
    }

    private float Scale => figure.Height * detail;

    /// <summary>Draws it now if it isn't on disk yet.</summary>
    public void Bake()
    {
        if (!Files.Value.Has(source)) Draw().Dispose();
    }

    public PartPicture PictureOf(FigureSlot slot)
    {
        var outline = parts.FindIndex(part => part.Slot == slot && part.IsOutline);
        return new(Cut(parts.FindIndex(part => part.Slot == slot && !part.IsOutline)), outline < 0 ? null : Cut(outline));
    }

    private Part Measure(FigureSlot slot, bool isOutline)
    {
        // A clear border of at least a pixel: the renderer smooths no edges.
        var area = figure.BoundsOf(slot).Grow((isOutline ? Figure.Outline : 2) + 3 / detail);
        // Rounded up so that the clip in Draw cuts nothing off: 100.5 lengths at a scale of 1.4
        // are 140.7 pixels and get 141.
        return new(slot, isOutline, area, new((int)MathF.Ceiling(area.Width * Scale), (int)MathF.Ceiling(area.Height * Scale)));
    }

    private Sprite Cut(int index)
    {
        var (part, joint) = (parts[index], figure.JointOf(parts[index].Slot));
        // The pivot is a share of the picture counted from below, while drawings count downwards:
        // a joint 30 pixels under the top of 120 gives 1 - 30 / 120 = 0.75. PixelsPerUnit leaves
        // out the figure's height, which is in the pixel size already; otherwise small heroes
        // would appear as large as others.
        return new Sprite(texture, SKRect.Create(places[index], part.Size), part.Slot.Name)
        {
            PixelsPerUnit = FigureSkeletons.UnitsPerStage * detail,
            Pivot = new Vector2((joint.X - part.Area.Left) * Scale / part.Size.Width, 1 - (joint.Y - part.Area.Top) * Scale / part.Size.Height),
        };
    }

    private SKImage Draw()
    {
        GameFonts.Use();
        var sheet = PictureFile.Draw(texture.Width, texture.Height, canvas =>
        {
            for (var i = 0; i < parts.Count; i++)
            {
                using var placed = canvas.Placed(places[i].X, places[i].Y, 1);
                // Clipped while units are still pixels; the shift by the area's corner comes after
                // the scaling, because it is in lengths of the drawing.
                canvas.ClipRect(SKRect.Create(parts[i].Size));
                canvas.Scale(Scale);
                canvas.Translate(-parts[i].Area.Left, -parts[i].Area.Top);
                figure.DrawSlot(canvas, parts[i].Slot, parts[i].IsOutline);
            }
        });
        Files.Value.Write(source, sheet, withHalf: true);
        return sheet;
    }

    private readonly record struct Part(FigureSlot Slot, bool IsOutline, SKRect Area, SKSizeI Size);
}
