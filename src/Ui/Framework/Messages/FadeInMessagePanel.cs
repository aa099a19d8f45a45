/*
 * Runs a message through its whole life from one Show: fade in, then Hide as soon as that is over,
 * then fade out, then destruction of its object. Meanwhile each frame moves it upwards.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A message that rises while it comes and goes. Each has its own, and several can be seen at once.</summary>
public class FadeInMessagePanel : UIBase
{
    private const float UnitsPerSecond = 50;

    [Part] public Text messageText = null!;

    public void SetText(string message) => messageText.Content = message;

    public override void OnShowAnimation()
    {
        container!.Active = true;
        // Without an accepted trigger no animation would end this state, so it is ended by hand.
        if (!Animator!.SetTrigger("StartFadeIn")) ShowStateLeft();
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        Hide();
    }

    public override void OnHideAnimation()
    {
        if (!Animator!.SetTrigger("StartFadeOut")) HideStateLeft();
    }

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        Destroy(Object);
    }

    /// <summary>
    /// From -50 at 50 units per second it reaches its anchor after one second.
    /// </summary>
    protected override void OnStarted() => Object.Rect.AnchoredPosition = new Vector2(0, -50);

    protected override void OnFrame() => Object.Rect.AnchoredPosition += new Vector2(0, UnitsPerSecond * Object.World.Clock.FrameTime);
}
