using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The words on the screen, which a pointer and its bubble are to keep clear of. Those that a popup dims don't count.</summary>
internal sealed class ShownWords
{
    private const float OutsideWeight = 10;

    /// <summary>A place far from its target has to leave at least a word or two free.</summary>
    private const float DistanceWeight = 10;

    /// <summary>Figures breathe, and their names with them. No pointer changes its place for that.</summary>
    private const float SmallArea = 100;

    private readonly SKRect screen;
    private readonly List<SKRect> areas;

    /// <param name="pointer">Its own words don't count either. The areas are in units of this object, from its middle, with y upwards.</param>
    public ShownWords(SceneObject pointer)
    {
        var (half, pixels) = (pointer.Rect.Size / 2, pointer.World.Screen.Size);
        var unit = pointer.Rect.Height / pixels.Y;
        var popup = Screens.currentPopup;
        var scope = popup != null && popup.ColorOfBlackPanel.Alpha > 0 ? popup.Transform : null;
        screen = new(-half.X, -half.Y, half.X, half.Y);
        areas =
        [
            .. from shown in pointer.World.System<DrawingSystem>().ListTexts()
               where !shown.Text.Transform.IsChildOf(pointer.Transform) && (scope is null || shown.Text.Transform.IsChildOf(scope))
               let area = shown.Area
               select new SKRect(area.Left * unit - half.X, half.Y - area.Bottom * unit, area.Right * unit - half.X, half.Y - area.Top * unit),
        ];
    }

    /// <summary>Adds something that isn't written but is to be seen as well.</summary>
    public void Add(SKRect area) => areas.Add(area);

    /// <summary>Chooses the first place with the fewest words under it. The present one is kept unless another covers fewer.</summary>
    public PlaceBeside Choose(IEnumerable<PlaceBeside> places, PlaceBeside present, Func<PlaceBeside, SKRect> areaOf, SKRect? taken = null)
    {
        var best = places.MinBy(Covered);
        return Covered(present) <= Covered(best) + SmallArea ? present : best;

        float Covered(PlaceBeside place)
        {
            var area = areaOf(place);
            var outside = Size(area) - Shared(area, screen);
            var hidden = areas.Sum(words => Shared(area, words)) + OutsideWeight * (outside + (taken is { } other ? Shared(area, other) : 0));
            return hidden + DistanceWeight * place.Away;
        }
    }

    private static float Shared(SKRect area, SKRect other) => area.IntersectsWith(other) ? Size(SKRect.Intersect(area, other)) : 0;

    private static float Size(SKRect area) => area.Width * area.Height;
}
