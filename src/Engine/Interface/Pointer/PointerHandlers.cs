namespace Engine;

/// <summary>Told when the pointer comes over its object or anything below it, and when it leaves.</summary>
public interface IHoverHandler
{
    void OnPointerEnter(PointerEvent e);

    void OnPointerExit(PointerEvent e);
}

/// <summary>Gets the press, and later the release, whatever covers it by then.</summary>
public interface IPressHandler
{
    void OnPointerDown(PointerEvent e);

    void OnPointerUp(PointerEvent e);
}

/// <summary>
/// Told when the pointer was pressed and released on its object. After a drag on the same object, too: see <see cref="PointerEvent.Dragging"/>.
/// </summary>
public interface IClickHandler
{
    void OnPointerClick(PointerEvent e);
}

/// <summary>Follows the pressed pointer once it has moved by the threshold.</summary>
public interface IDragHandler
{
    /// <summary>The pointer went down where a drag would come here.</summary>
    void OnDragPossible(PointerEvent e) { }

    void OnBeginDrag(PointerEvent e);

    void OnDrag(PointerEvent e);

    void OnEndDrag(PointerEvent e);
}

public interface IWheelHandler
{
    void OnWheel(PointerEvent e);
}
