/*
 * Shows a popup that closes itself once its show animation is over. Where the animator doesn't
 * take a trigger, the panel reports the state as left at once, so it can't wait for an animation
 * that never starts.
 */
namespace ZarnGame.Ui;

/// <summary>Says that something isn't there yet, and goes by itself.</summary>
public class NotFinishFunctionFadePanel : UIPopupBase
{
    public override void OnShowAnimation()
    {
        container!.Active = true;
        if (!Animator!.SetTrigger("StartFadeIn")) ShowStateLeft();
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        // Null means that the manager closed nothing, so the panel hides itself.
        if (OverlapUIManager.Instance.ClosePopupDirectly(GetType()) is null) Hide();
    }

    public override void OnHideAnimation()
    {
        if (!Animator!.SetTrigger("StartFadeOut")) HideStateLeft();
    }
}
