using System.Numerics;

namespace Engine;

/// <summary>The pointer as handlers see it. One press, with all that follows from it, has one event object.</summary>
public sealed class PointerEvent
{
    /// <summary>In pixels, from the lower left corner of the screen.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far it moved since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>How far the wheel turned; up is positive.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>From the begin of a drag until after its end; a click in between follows a drag on the same object.</summary>
    public bool Dragging { get; internal set; }

    /// <summary>The topmost object under the pointer now.</summary>
    public SceneObject? Over { get; internal set; }

    /// <summary>Where the pointer is in a rectangle, counted from its pivot in its own units.</summary>
    public Vector2 PointIn(RectTransform rect)
    {
        var canvas = rect.Object.GetComponentInParent<Canvas>(includeInactive: true);
        ScreenPoints.ToLocal(rect, Position, canvas == null ? null : canvas.Camera, out var point);
        return point;
    }

    /// <summary>
    /// Passes the event on to all components of an object that handle it:
    /// <c>e.Send&lt;IDragHandler&gt;(list, static (to, e) =&gt; to.OnDrag(e))</c>. False when there is none.
    /// </summary>
    public bool Send<T>(SceneObject? to, Action<T, PointerEvent> call) where T : class => Send(to, call, evenIfOff: false);

    /// <summary>The nearest object from here upwards that handles events of a kind.</summary>
    public static SceneObject? FindHandler<T>(SceneObject? from) where T : class
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            if (Handles<T>(at)) return at;
        }
        return null;
    }

    internal static bool Handles<T>(SceneObject thing) where T : class
    {
        var components = thing.Components;
        for (var i = 1; i < components.Count; i++)
        {
            if (components[i] is T && components[i].IsActiveAndEnabled) return true;
        }
        return false;
    }

    /// <summary>Can also notify an inactive object, so that it learns how its press ended.</summary>
    internal bool Send<T>(SceneObject? to, Action<T, PointerEvent> call, bool evenIfOff) where T : class
    {
        if (to == null) return false;
        var reached = false;
        for (var i = 1; i < to.Components.Count; i++)
        {
            var component = to.Components[i];
            if (component is not T handler || !(component.IsActiveAndEnabled || evenIfOff && component.Created)) continue;
            reached = true;
            try
            {
                call(handler, this);
            }
            catch (Exception fault)
            {
                Log.Error($"{component} failed to handle the pointer", fault);
            }
        }
        return reached;
    }
}
