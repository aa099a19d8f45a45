using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A toast at a place of the screen or of the board. The next press takes it away.</summary>
public class LifeTimeMessageWithPositionPanel : UIBarBase
{
    /// <summary>To the edges of the screen.</summary>
    private const float Margin = 16;

    [Part] public Text messageText = null!;
    public float showTime;
    [NotCopied] private Routine? co;

    /// <param name="inPos">A point of the world, or of the screen with <paramref name="posIsMouse"/>.</param>
    public void Init(Vector3 inPos, string message, float time, bool posIsMouse)
    {
        var canvas = OverlapUIManager.Instance.myCanvas;
        var point = posIsMouse ? new Vector2(inPos.X, inPos.Y) : ScreenPoints.FromWorld(inPos, Camera.Main);
        messageText.Content = message;
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(container!.Transform);
        if (ScreenPoints.ToLocal(canvas.Rect, point, canvas.Camera, out var place))
        {
            var room = Vector2.Max(default, canvas.Rect.Size - messageText.Object.Parent!.Rect.Size - new Vector2(2 * Margin)) / 2;
            container.Transform.Position = canvas.Transform.TransformPoint(new(Vector2.Clamp(place, -room, room), 0));
        }
        showTime = time;
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        StopRoutine(co);
        co = StartRoutine(WaitAndHide());
    }

    protected override void OnFrameWhileShown()
    {
        if (Object.World.Input.PointerDown) OverlapUIManager.Instance.HideBar<LifeTimeMessageWithPositionPanel>();
    }

    private IEnumerator WaitAndHide()
    {
        yield return Wait.Seconds(showTime);
        OverlapUIManager.Instance.HideBar<LifeTimeMessageWithPositionPanel>();
    }
}
