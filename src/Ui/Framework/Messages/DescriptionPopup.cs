using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A bubble that explains something on the screen. Any press and the back key take it away.</summary>
public class DescriptionPopup : UIBarBase
{
    public Text? contentText;
    [Part] public RectTransform containerRectTransform = null!;
    [NotCopied] private RectTransform? target;

    public void Init(RectTransform targetTransform, string content, EShowDirection direction)
    {
        if (contentText != null) contentText.Content = content;
        if (direction == EShowDirection.CopyTarget)
        {
            SetTransform(targetTransform);
            return;
        }
        target = targetTransform;
        containerRectTransform.Position = target.Position;
        var (way, pivot) = Resolve(direction) switch
        {
            EShowDirection.Up => (new Vector2(0, 0.5f), new Vector2(0.5f, 0)),
            EShowDirection.Down => (new Vector2(0, -0.5f), new Vector2(0.5f, 1)),
            EShowDirection.Left => (new Vector2(-0.5f, 0), new Vector2(1, 0.5f)),
            _ => (new Vector2(0.5f, 0), new Vector2(0, 0.5f)),
        };
        var shift = way.Y == 0 ? 0 : ShiftIntoWindow();
        Point(way, -shift);
        containerRectTransform.AnchoredPosition += way * target.Size + new Vector2(shift, 0);
        containerRectTransform.Pivot = pivot;
    }

    /// <summary>Puts the bubble into a rectangle's place. It is as wide, and as high as its words need.</summary>
    public void SetTransform(RectTransform targetTransform)
    {
        target = targetTransform;
        containerRectTransform.Pivot = target.Pivot;
        containerRectTransform.Position = target.Position;
        containerRectTransform.Width = target.Width;
        Point(new Vector2(0, -1));
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        StartRoutine(FitWords());
    }

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        if (contentText != null) contentText.Content = "";
    }

    public override void OnHideFromSaveComebackPanel() => SwitchOff();

    protected override void OnFrame()
    {
        var input = Object.World.Input;
        if (IsShow && (input.PointerDown || input.TakeDown(Key.Escape))) SwitchOff();
    }

    /// <summary>The bubble has a tip towards what it explains, when it lies above or below it.</summary>
    private void Point(Vector2 way, float tipOffset = 0)
    {
        if (containerRectTransform.Object.GetComponent<PieceImage>() is not { } bubble) return;
        bubble.Piece = way.Y == 0
            ? "paper radius=20 lip=6"
            : FormattableString.Invariant($"tooltip pointer={containerRectTransform.Width / 2 + tipOffset} above={(way.Y < 0 ? "yes" : "no")}");
    }

    /// <summary>How far a bubble that is centred on its target must move sideways to stay inside the window.</summary>
    private float ShiftIntoWindow()
    {
        var (min, size) = OverlapUIManager.Instance.myCanvas.Rect.LocalRect;
        var (middle, half) = (containerRectTransform.LocalPosition.X, containerRectTransform.Width / 2);
        return Math.Max(min.X + half, Math.Min(middle, min.X + size.X - half)) - middle;
    }

    private IEnumerator FitWords()
    {
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(containerRectTransform);
        yield return Wait.NextFrame;
    }

    private EShowDirection Resolve(EShowDirection direction)
    {
        var pointer = Object.World.Input.PointerPosition;
        var screen = Object.World.Screen;
        return direction switch
        {
            EShowDirection.Vertical => pointer.Y >= screen.Height / 2 ? EShowDirection.Down : EShowDirection.Up,
            EShowDirection.Horizon => pointer.X >= screen.Width / 2 ? EShowDirection.Left : EShowDirection.Right,
            _ => direction,
        };
    }
}
