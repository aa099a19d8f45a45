/*
 * Shows the caret of the field being edited and keeps it in view by moving the display sideways.
 * ShowMark runs when an edit begins and in each later frame of it; HideMark runs when it ends and
 * puts the display back to displayHome. That position is read once, when the caret object is
 * created, before anything here has moved the display.
 */
using System.Numerics;

namespace Engine;

public partial class InputField
{
    private const double BlinkSeconds = 0.5;

    [NotCopied]
    private WritingMark? mark;
    [NotCopied]
    private Vector2 displayHome;
    [NotCopied]
    private int shownVersion;
    [NotCopied]
    private double movedAt;

    private void ShowMark()
    {
        if (display == null) return;
        var now = Object.World.Clock.RealTime;
        if (mark == null)
        {
            mark = new SceneObject("mark", display.Transform, rect: true).AddComponent<WritingMark>();
            mark.Rect.Fill();
            displayHome = display.Rect.AnchoredPosition;
        }
        mark.Object.Active = true;
        mark.Color = display.Color;
        // Scrolling and the blink's restart happen only when the editor's version differs from the
        // one last shown.
        if (shownVersion != editor.Version)
        {
            shownVersion = editor.Version;
            movedAt = now;
            SlideToMark();
        }
        // Restart the blinking after a move, so that the caret is visible.
        mark.Show(display.Layout, editor, (now - movedAt) % (2 * BlinkSeconds) < BlinkSeconds);
        Object.World.Input.TextArea = AreaOnScreen();
    }

    private void HideMark()
    {
        Object.World.Input.TextArea = null;
        if (mark == null) return;
        // The caret object is only switched off; the next edit uses it again.
        mark.Object.Active = false;
        if (display != null) display.Rect.AnchoredPosition = displayHome;
    }

    /// <summary>Scrolls the text as little as needed to keep the caret visible.</summary>
    private void SlideToMark()
    {
        if (ManyLines || display == null) return;
        var at = display.Layout.CaretAt(editor.Mark).Left;
        // How far the text is shifted left. With a width of 200 and no shift, a caret at 250 gives
        // 50; going back to 120 keeps 50, and 30 gives 30.
        var slid = displayHome.X - display.Rect.AnchoredPosition.X;
        slid = Math.Clamp(slid, at - display.Rect.Width, at);
        // What fits as a whole stays where it is.
        if (display.PreferredWidth <= display.Rect.Width) slid = 0;
        display.Rect.AnchoredPosition = displayHome with { X = displayHome.X - slid };
    }

    private (Vector2 Min, Vector2 Size) AreaOnScreen()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        Object.Rect.GetWorldCorners(corners);
        var canvas = Object.GetComponentInParent<Canvas>(includeInactive: true);
        var camera = canvas == null ? null : canvas.Camera;
        // Corners 0 and 2 lie opposite each other, so their difference on the screen is the size.
        var min = ScreenPoints.FromWorld(corners[0], camera);
        return (min, ScreenPoints.FromWorld(corners[2], camera) - min);
    }
}
