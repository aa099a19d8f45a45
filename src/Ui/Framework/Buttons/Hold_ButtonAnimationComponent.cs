using Engine;

namespace ZarnGame.Ui;

/// <summary>Held down, it fires again and again; a short press fires once, on release.</summary>
public class Hold_ButtonAnimationComponent : ButtonAnimationComponent
{
    /// <summary>Seconds until it fires for the first time.</summary>
    public float holdThreshHold = 1;

    /// <summary>Seconds from then on.</summary>
    public float holdThreshHoldWhenHoldFunctionWork = 0.5f;

    [NotCopied] private float pressTimer;
    [NotCopied] private float thisTimeThreshHode = 1;
    [NotCopied] private bool functionActivateInWhenHold;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        functionActivateInWhenHold = false;
        if (!hasPressDown || !interactable) return;
        pressTimer = 0;
        thisTimeThreshHode = holdThreshHold;
    }

    public override void PointerUpCallBack()
    {
        if (!functionActivateInWhenHold) base.PointerUpCallBack();
    }

    protected override void OnFrame()
    {
        if (!interactable || !hasPressDown || dragged) return;
        pressTimer += Clock.FrameTime;
        if (pressTimer < thisTimeThreshHode) return;
        pressTimer = 0;
        functionActivateInWhenHold = true;
        thisTimeThreshHode = holdThreshHoldWhenHoldFunctionWork;
        CallBackFunction.Invoke();
    }
}
