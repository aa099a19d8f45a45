using Engine;

namespace ZarnGame.Client;

/// <summary>A popup that plays one animation once it is shown, and closes itself at that animation's hide event.</summary>
public abstract class PresentationPopup : UIPopupBase
{
    [Part] public AnimCallBack animCallback = null!;

    public override void OnShow()
    {
        base.OnShow();
        animCallback.hideAnimCallback = CloseAnimPopup;
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        animCallback.GetComponent<Animator>()!.SetTrigger("PlayAnim");
    }

    public void CloseAnimPopup() => Screens.ClosePopupDirectly(GetType());
}
