using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

public static class WindowEdges
{
    private const float Margin = 20;

    /// <summary>
    /// Call it after placing a part beside the pointer or another thing: it moves the part inwards if that would leave the window. The part's parent must fill
    /// the window.
    /// </summary>
    /// <returns>How far the part was moved.</returns>
    public static Vector2 KeepInWindow(this RectTransform part)
    {
        // The part may have got new texts just now.
        Layout.UpdateNow();
        var window = (RectTransform)part.Parent!;
        var middle = part.LocalPosition.AsVector2() + part.LocalMiddle() - window.LocalMiddle();
        var room = Vector2.Max(default, (window.Size - part.Size) / 2 - new Vector2(Margin));
        var moved = Vector2.Clamp(middle, -room, room) - middle;
        part.AnchoredPosition += moved;
        return moved;
    }
}
