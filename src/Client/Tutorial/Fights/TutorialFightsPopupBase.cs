using Engine;

namespace ZarnGame.Client;

/// <summary>What the two popups around the <see cref="FirstTutorialProgress"/> share.</summary>
public abstract class TutorialFightsPopupBase : UIPopupBase
{
    [Part] public FirstTutorialProgress tutorialProgress = null!;
    [Part] public SceneObject content = null!;
    [Part] public SceneObject cheatBtn = null!;
    [Part] public BlurredBackdrop backdrop = null!;

    [NotCopied] private bool hasBackdrop;

    public override void OnShow()
    {
        base.OnShow();
        if (!hasBackdrop) BlurScreen();
        content.Active = true;
        cheatBtn.Active = GameDefinitions.Instance.AI_TEST_IS_ON;

        // At every show, because another account may have logged in.
        tutorialProgress.InitOnce(StartShake);
        tutorialProgress.Init();
    }

    public override void OnHide()
    {
        base.OnHide();
        hasBackdrop = false;
    }

    /// <summary>Takes the reward for all fights.</summary>
    public abstract void StartShake();

    public void Onclick_SettingButton() => Screens.PopupDirectly<OptionsPanel>();

    public void OnClick_CheatButton()
    {
        if (Screens.PopupDirectly<TutorialCheatPopup>() is { } popup) popup.AfterRewrite = tutorialProgress.Init;
    }

    private void BlurScreen()
    {
        content.Active = backdrop.Object.Active = false;
        // After the first lesson the lobby has only begun to open: its animation switches it on with the next frame, and fades it in.
        if (Screens.currentPanel is { container: { } lobby })
        {
            lobby.Active = true;
            if (lobby.GetComponent<CanvasGroup>() is { } fading) fading.Alpha = 1;
        }
        backdrop.TakePicture();
        hasBackdrop = backdrop.Object.Active = true;
    }
}
