using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A toast at a place of the screen or of the board. The next press takes it away.</summary>
public class LifeTimeMessageWithPositionPanel : UIBarBase
{
    [Part] public Text messageText = null!;
    [Part] public RectTransform plate = null!;
    public float showTime;
    [NotCopied] private Routine? co;

    /// <param name="inPos">A point of the world, or of the screen with <paramref name="posIsMouse"/>.</param>
    public void Init(Vector3 inPos, string message, float time, bool posIsMouse)
    {
        var canvas = OverlapUIManager.Instance.myCanvas;
        var point = posIsMouse ? new Vector2(inPos.X, inPos.Y) : ScreenPoints.FromWorld(inPos, Camera.Main);
        if (ScreenPoints.ToWorld(canvas.Transform, point, canvas.Camera, out var place)) plate.Position = place;
        messageText.Content = message;
        showTime = time;
    }

    /// <summary>Before this, the plate is switched off and not yet as wide as its words.</summary>
    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        plate.KeepInWindow();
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
