using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

// The hand and the bubble stand where they hide no words, and the bubble nobody of whom it speaks.
public partial class Tutorial_Guide
{
    private const float BubbleGap = 140;
    private const float ScreenMargin = 40;
    private const double SecondsBetweenLooks = 0.2;

    /// <summary>What the hand covers above the place that it points at.</summary>
    private static readonly SKRect HandArea = new(-34, 0, 66, 106);

    [NotCopied] private PlaceBeside handPlace;
    [NotCopied] private PlaceBeside bubblePlace;
    [NotCopied] private SKRect? placedAt;
    [NotCopied] private double nextLook;

    /// <summary>The explanation takes the middle of the screen, so the bubble goes above it.</summary>
    private static bool IsCardExplained =>
        Screens.FindLoaded(nameof(BattlePopupInfoPanel)) is BattlePopupInfoPanel { AnyPanelActivated: true };

    /// <summary>How far from the middle of the screen the bubble's middle may be.</summary>
    private Vector2 BubbleReach => (Object.Rect.Size - bubble!.Object.Rect.Size) / 2 - new Vector2(ScreenMargin);

    private void Place(SKRect pointedAt)
    {
        if (Clock.GameTime >= nextLook) ChoosePlaces(pointedAt);
        hand.AnchoredPosition = handPlace.PointAt(pointedAt);
        hand.LocalScale = new(1, handPlace.Side.Y < 0 ? -1 : 1, 1);
        hand.LocalEulerAngles = new(0, 0, -90 * handPlace.Side.X);
        if (bubble == null) return;
        var box = AreaOfBubble(bubblePlace, pointedAt);
        bubble.Object.Rect.AnchoredPosition = new(box.MidX, IsCardExplained ? BubbleReach.Y : box.MidY);
    }

    /// <summary>
    /// Prefers the side of the target that has more room. What a popup asks stands above its buttons, though, so a hand alone keeps below them.
    /// </summary>
    private void ChoosePlaces(SKRect pointedAt)
    {
        nextLook = Clock.GameTime + SecondsBetweenLooks;
        var words = new ShownWords(Object);
        var isBelow = pointedAt.MidY >= 0 || (bubble == null && Screens.currentPopup != null);
        var usual = new PlaceBeside(isBelow ? -Vector2.UnitY : Vector2.UnitY);
        if (placedAt?.IntersectsWith(pointedAt) != true) handPlace = bubblePlace = usual;
        placedAt = pointedAt;
        handPlace = words.Choose(usual.OnAllSides, handPlace, place => AreaOfHand(place, pointedAt));
        if (bubble == null) return;
        foreach (var figure in GuideTargets.Figures()) words.Add(ToLocal(figure));
        var taken = SKRect.Union(pointedAt, AreaOfHand(handPlace, pointedAt));
        bubblePlace = words.Choose(usual.NearAndFar, bubblePlace, place => AreaOfBubble(place, pointedAt), taken);
    }

    private static SKRect AreaOfHand(PlaceBeside place, SKRect pointedAt)
    {
        var tip = place.PointAt(pointedAt);
        var (one, other) = (tip + place.Turn(new(HandArea.Left, HandArea.Top)), tip + place.Turn(new(HandArea.Right, HandArea.Bottom)));
        return new SKRect(one.X, one.Y, other.X, other.Y).Standardized;
    }

    private SKRect AreaOfBubble(PlaceBeside place, SKRect pointedAt)
    {
        var size = bubble!.Object.Rect.Size;
        pointedAt.Inflate(size.X / 2, size.Y / 2 + BubbleGap);
        var middle = Vector2.Clamp(place.PointAt(pointedAt), -BubbleReach, BubbleReach);
        return Rects.Around(middle.X, middle.Y, size.X, size.Y);
    }
}
