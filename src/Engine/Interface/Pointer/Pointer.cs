using System.Numerics;

namespace Engine;

/// <summary>The pointer and the interface, for code that asks instead of handling events.</summary>
public static class Pointer
{
    /// <summary>Something of the interface lay under the pointer when this frame began, or is what the present press was meant for.</summary>
    public static bool IsOverInterface => System.IsOverInterface;

    /// <summary>The present press does nothing: it is the second half of a double click on something that no longer lies there.</summary>
    public static bool IgnoresPress => System.IgnoresPress;

    /// <summary>The topmost interface object under the pointer when this frame began.</summary>
    public static SceneObject? Over => System.Over;

    /// <summary>Whether the object or a part of it is the topmost under the pointer.</summary>
    public static bool IsOver(SceneObject thing) => Over is { } over && over.Transform.IsChildOf(thing.Transform);

    /// <summary>Whether the right button has just gone down on the object or on a part of it.</summary>
    public static bool IsRightClickOn(SceneObject thing) => World.Current.Input.SecondaryDown && IsOver(thing);

    /// <summary>The <see cref="WorldClock.RealTime"/> at which the present press began, or the last one.</summary>
    public static double PressedAt => System.PressedAt;

    /// <summary>When the player began to click in this place without a pause; for a single click, the same as <see cref="PressedAt"/>.</summary>
    public static double RunBeganAt => System.RunBeganAt;

    /// <summary>
    /// The present click has closed a popup. Whoever goes on clicking in this place presses nothing that is <see cref="CanvasGroup.IsFinal"/>.
    /// </summary>
    public static void NoteClosing() => System.NoteClosing();

    /// <summary>Whether the present press, or the last one, can be meant for the object: no <see cref="CanvasGroup"/> above it ignores the press.</summary>
    public static bool IsPressFor(SceneObject thing) => System.IsPressFor(thing);

    /// <summary>How many pixels the pressed pointer moves before a drag begins.</summary>
    public static float DragThreshold
    {
        get => System.DragThreshold;
        set => System.DragThreshold = value;
    }

    /// <summary>The object of the control that was pressed last, or that code has selected.</summary>
    public static SceneObject? Selected
    {
        get => System.Selected;
        set => System.Select(value);
    }

    private static PointerSystem System => World.Current.System<PointerSystem>();

    /// <summary>All graphics at a point of the screen that take hits, topmost first.</summary>
    public static List<Graphic> HitsAt(Vector2 point)
    {
        var hits = new List<Graphic>();
        System.HitTest.Collect(World.Current, point, hits);
        return hits;
    }
}
