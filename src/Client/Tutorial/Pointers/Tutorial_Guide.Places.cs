using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

// The hand and the bubble hide nothing that can be clicked, no words, and nobody of whom the bubble speaks.
public partial class Tutorial_Guide
{
    private const float ScreenMargin = 12;
    private const float StepBetweenPlaces = 16;
    private const double SecondsBetweenLooks = 0.2;

    /// <summary>A place that is further from the target has to leave words free.</summary>
    private const float DistanceWeight = 1;

    private static readonly SKRect Nowhere = Rects.Around(0, 10_000, 1000);

    /// <summary>What the hand covers above the place that it points at.</summary>
    private static readonly SKRect HandArea = new(-34, 0, 66, 106);

    [NotCopied] private PlaceBeside handPlace;
    [NotCopied] private SKRect bubbleArea;

    /// <summary>The target as it was when the places were chosen, with its labels.</summary>
    [NotCopied] private SKRect labels;
    [NotCopied] private SKRect? placedAt;
    [NotCopied] private double nextLook;

    private void Place(SKRect pointedAt)
    {
        if (Clock.GameTime >= nextLook) ChoosePlaces(pointedAt);
        var framed = SKRect.Union(pointedAt, labels.Move(pointedAt.MidX - placedAt!.Value.MidX, pointedAt.MidY - placedAt.Value.MidY));
        if (frame != null)
        {
            frame.highlightArea!.Object.Rect.AnchoredPosition = new(framed.MidX, framed.MidY);
            frame.highlightArea.Object.Rect.SizeDelta = new(framed.Width + 2 * Padding, framed.Height + 2 * Padding);
        }
        if (hand != null)
        {
            hand.AnchoredPosition = handPlace.PointAt(framed);
            hand.LocalScale = new(1, handPlace.Side.Y < 0 ? -1 : 1, 1);
            hand.LocalEulerAngles = new(0, 0, -90 * handPlace.Side.X);
        }
        if (bubble == null) return;
        bubble.Object.Rect.AnchoredPosition = new(bubbleArea.MidX, bubbleArea.MidY);
        bubble.Object.Rect.SizeDelta = new(bubbleArea.Width, bubbleArea.Height);
    }

    /// <summary>
    /// Prefers the side of the target that has more room. What a popup asks stands above its buttons, though, so a hand alone keeps below them.
    /// </summary>
    private void ChoosePlaces(SKRect pointedAt)
    {
        nextLook = Clock.GameTime + SecondsBetweenLooks;
        var obstacles = new Obstacles(Object);
        var isNew = placedAt?.IntersectsWith(pointedAt) != true;
        placedAt = pointedAt;
        labels = GuideTargets.Part(target!) is { } part ? obstacles.WithLabels(pointedAt, part) : pointedAt;
        if (hand != null)
        {
            var isBelow = pointedAt.MidY >= 0 || (bubble == null && Screens.currentPopup != null);
            var usual = new PlaceBeside(isBelow ? -Vector2.UnitY : Vector2.UnitY);
            handPlace = obstacles.Choose(usual.OnAllSides, isNew ? usual : handPlace, place => AreaOfHand(place, labels));
        }
        if (bubble == null) return;
        obstacles.AddControls();
        foreach (var figure in GuideTargets.Figures()) obstacles.Add(ToLocal(figure));
        if (Spot is not null) obstacles.Add(labels.Grow(Padding + HighlightEdge.Width), isGrave: true);
        if (hand != null) obstacles.Add(AreaOfHand(handPlace, labels), isGrave: true);
        bubbleArea = obstacles.Choose(bubbleSizes.SelectMany(size => BubblePlaces(obstacles.Window, size)), isNew ? Nowhere : bubbleArea, static area => area,
            area => DistanceWeight * Vector2.Distance(new(area.MidX, area.MidY), new(pointedAt.MidX, pointedAt.MidY)));
    }

    private static SKRect AreaOfHand(PlaceBeside place, SKRect pointedAt)
    {
        var tip = place.PointAt(pointedAt);
        var (one, other) = (tip + place.Turn(new(HandArea.Left, HandArea.Top)), tip + place.Turn(new(HandArea.Right, HandArea.Bottom)));
        return new SKRect(one.X, one.Y, other.X, other.Y).Standardized;
    }

    private static IEnumerable<SKRect> BubblePlaces(SKRect window, Vector2 size)
    {
        var reach = (new Vector2(window.Width, window.Height) - size) / 2 - new Vector2(ScreenMargin);
        for (var x = -reach.X; x <= reach.X; x += StepBetweenPlaces)
        {
            for (var y = -reach.Y; y <= reach.Y; y += StepBetweenPlaces) yield return Rects.Around(x, y, size.X, size.Y);
        }
    }
}
