using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Scrolls in even steps.</summary>
public static class ScrollRectExtension
{
    /// <summary>Where the content stands when a child of it is at the view's place.</summary>
    public static Vector2 GetSnapToPositionToBringChildIntoView(this ScrollView view, RectTransform child)
    {
        Layout.UpdateNow();
        var viewport = view.Viewport == null ? Vector3.Zero : view.Viewport.LocalPosition;
        return new Vector2(-(viewport.X + child.LocalPosition.X), -(viewport.Y + child.LocalPosition.Y));
    }

    /// <summary>Brings a child of the content into view.</summary>
    /// <param name="behaviour">The motion ends with it.</param>
    public static void SetScrollPosition(this ScrollView view, RectTransform child, Component behaviour, float animationSecond, float step)
    {
        if (step == 0) step = 1;
        var place = view.Content!.LocalPosition;
        var way = view.GetSnapToPositionToBringChildIntoView(child) - new Vector2(place.X, place.Y);
        behaviour.StartRoutine(RunAnimation(view, step, way / step, animationSecond / step));
    }

    /// <param name="dest">From 0, the top, to 1, the bottom.</param>
    /// <param name="behaviour">The motion ends with it.</param>
    public static void SetScrollPosition(this ScrollView view, float dest, Component behaviour, float animationSecond, float step)
    {
        Layout.UpdateNow();
        if (step == 0) step = 1;
        behaviour.StartRoutine(RunAnimation(view, step, (1 - dest - view.VerticalPosition) / step, animationSecond / step));
    }

    public static IEnumerator RunAnimation(ScrollView view, float step, Vector2 perStep, float secondPerStep)
    {
        for (var n = 0; n < step; n++)
        {
            view.Content!.LocalPosition += new Vector3(perStep, 0);
            yield return Wait.Seconds(secondPerStep);
        }
    }

    public static IEnumerator RunAnimation(ScrollView view, float step, float perStep, float secondPerStep)
    {
        for (var n = 0; n < step; n++)
        {
            view.VerticalPosition += perStep;
            if (view.VerticalPosition is >= 1 or <= 0) yield break;
            yield return Wait.Seconds(secondPerStep);
        }
    }
}
