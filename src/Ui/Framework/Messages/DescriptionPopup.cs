using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A bubble that explains something on the screen. Any press and the back key take it away.</summary>
public class DescriptionPopup : UIBarBase
{
    public Text? contentText;
    [Part] public RectTransform containerRectTransform = null!;

    /// <summary>From the target to the bubble.</summary>
    [NotCopied] private Vector2 way;

    public void Init(RectTransform target, string content, EShowDirection direction)
    {
        if (contentText != null) contentText.Content = content;
        if (direction == EShowDirection.CopyTarget)
        {
            SetTransform(target);
            return;
        }
        containerRectTransform.Position = target.Middle();
        (way, var pivot) = Resolve(direction) switch
        {
            EShowDirection.Up => (new Vector2(0, 0.5f), new Vector2(0.5f, 0)),
            EShowDirection.Down => (new Vector2(0, -0.5f), new Vector2(0.5f, 1)),
            EShowDirection.Left => (new Vector2(-0.5f, 0), new Vector2(1, 0.5f)),
            _ => (new Vector2(0.5f, 0), new Vector2(0, 0.5f)),
        };
        containerRectTransform.AnchoredPosition += way * target.Size;
        containerRectTransform.Pivot = pivot;
    }

    /// <summary>Puts the bubble into a rectangle's place. It is as wide, and as high as its words need.</summary>
    public void SetTransform(RectTransform target)
    {
        containerRectTransform.Pivot = target.Pivot;
        containerRectTransform.Position = target.Position;
        containerRectTransform.Width = target.Width;
        way = -Vector2.UnitY;
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        Point(tipOffset: -containerRectTransform.KeepInWindow().X);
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
    private void Point(float tipOffset)
    {
        if (containerRectTransform.Object.GetComponent<PieceImage>() is not { } bubble) return;
        bubble.Piece = way.Y == 0
            ? "paper radius=20 lip=6"
            : FormattableString.Invariant($"tooltip pointer={containerRectTransform.Width / 2 + tipOffset} above={(way.Y < 0 ? "yes" : "no")}");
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
