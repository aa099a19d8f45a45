using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>
/// What a pointer and its bubble are to keep clear of: the words on the screen, and what else is added. What a popup dims doesn't count. Areas
/// are in units of the pointer's canvas, from its middle, with y upwards.
/// </summary>
internal sealed class Obstacles
{
    /// <summary>Words can be read later, but a button has to stay in reach, and a pointer inside the window.</summary>
    private const float GraveWeight = 10;

    /// <summary>Figures breathe, and their names with them. No pointer changes its place for that.</summary>
    private const float SmallArea = 100;

    /// <summary>As a share of the window. What is larger is a background.</summary>
    private const float LargestPicture = 0.25f;

    private readonly List<(SKRect Area, float Weight)> things = [];
    private readonly List<(Visual Visual, SKRect Area)> seen;
    private readonly SceneObject pointer;
    private readonly Transform scope;

    /// <param name="pointer">Its own words don't count either.</param>
    public Obstacles(SceneObject pointer)
    {
        var popup = Screens.currentPopup;
        this.pointer = pointer;
        scope = popup != null && popup.ColorOfBlackPanel.Alpha > 0 ? popup.Transform : Screens.Transform;
        Window = Rects.Around(0, 0, pointer.Rect.Width, pointer.Rect.Height);
        var pixels = pointer.World.Screen.Height;
        seen = [.. from item in pointer.World.System<DrawingSystem>().ListSeen()
                   select (item.Visual, ToCanvas(new(item.Area.Left, pixels - item.Area.Bottom), new(item.Area.Right, pixels - item.Area.Top)))];
        AddSeen(static (visual, _) => visual is Text);
    }

    public SKRect Window { get; }

    public void Add(SKRect area, bool isGrave = false) => things.Add((area, isGrave ? GraveWeight : 1));

    /// <summary>Adds all pictures and everything that can be pressed, but no backgrounds.</summary>
    public void AddControls()
    {
        AddSeen((visual, area) => visual is Image && Size(area) < LargestPicture * Size(Window));
        foreach (var control in scope.Object.GetComponentsInChildren<IPressHandler>().Cast<Component>())
        {
            if (!Counts(control) || control.Object.Rect.Height >= Window.Height) continue;
            if (GuideTargets.Around(control) is var (min, max)) Add(ToCanvas(min, max), isGrave: true);
        }
    }

    /// <summary>The area of a part, with the labels and plates that stick out of it.</summary>
    public SKRect WithLabels(SKRect area, Component part)
    {
        foreach (var (visual, shown) in seen)
        {
            if (visual is not (Text or PieceImage) || !visual.Transform.IsChildOf(part.Transform)) continue;
            // Without the shadows that lie around pieces.
            if (GuideTargets.Around(visual) is var (min, max) && SKRect.Intersect(shown, ToCanvas(min, max)) is { IsEmpty: false } inside)
                area = SKRect.Union(area, inside);
        }
        return area;
    }

    /// <summary>Chooses the first place that hides least. The present one is kept unless another hides less.</summary>
    /// <param name="wayTo">What a place has to leave free to be worth its distance.</param>
    public T Choose<T>(IEnumerable<T> places, T present, Func<T, SKRect> areaOf, Func<T, float>? wayTo = null)
    {
        var presentCost = Hidden(areaOf(present), 0, float.MaxValue);
        if (presentCost <= SmallArea) return present;
        var best = present;
        var bestCost = presentCost - SmallArea;
        // What weighs most rules out a place soonest.
        things.Sort(static (one, other) => other.Weight.CompareTo(one.Weight));
        foreach (var place in places)
        {
            var cost = Hidden(areaOf(place), wayTo?.Invoke(place) ?? 0, bestCost);
            if (cost >= bestCost) continue;
            best = place;
            bestCost = cost;
        }
        return best;

        float Hidden(SKRect area, float cost, float limit)
        {
            cost += GraveWeight * (Size(area) - Shared(area, Window));
            foreach (var thing in things)
            {
                if (cost >= limit) break;
                cost += thing.Weight * Shared(area, thing.Area);
            }
            return cost;
        }
    }

    private void AddSeen(Func<Visual, SKRect, bool> isWanted)
    {
        foreach (var (visual, area) in seen)
        {
            if (Counts(visual) && isWanted(visual, area)) Add(area);
        }
    }

    private bool Counts(Component thing) => thing.Transform.IsChildOf(scope) && !thing.Transform.IsChildOf(pointer.Transform);

    /// <param name="min">In pixels from the lower left corner, as is the other.</param>
    private SKRect ToCanvas(Vector2 min, Vector2 max)
    {
        var unit = Window.Height / pointer.World.Screen.Height;
        return new SKRect(min.X * unit, min.Y * unit, max.X * unit, max.Y * unit).Move(Window.Left, Window.Top);
    }

    private static float Shared(SKRect area, SKRect other) => area.IntersectsWith(other) ? Size(SKRect.Intersect(area, other)) : 0;

    private static float Size(SKRect area) => area.Width * area.Height;
}
