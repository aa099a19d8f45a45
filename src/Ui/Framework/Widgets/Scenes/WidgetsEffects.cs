/*
 * Shows off four visual effects, and two more that need a picture of the screen. Blur and Split
 * both ask ScreenShotManager for a picture of the one camera that carries the BlurEffect, and go
 * on in a callback once it is taken.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Things that shake, flash, turn and glow.</summary>
[NeedsRect]
public sealed class WidgetsEffects : Component
{
    [Part] public UIShakingEffect shaken = null!;
    [Part] public UI_IconFlash flashing = null!;
    [Part] public ParticleSystemAddMask frame = null!;
    [Part] public UpdateMaterialParamWithAnim split = null!;

    /// <summary>
    /// Looked up at each use; the world must hold a BlurEffect, which WidgetsScene.Build adds to
    /// its camera.
    /// </summary>
    private static BlurEffect Camera => World.Current.FindComponent<BlurEffect>()!;

    /// <summary>A popup with a blurred picture of the screen behind it.</summary>
    public void Blur()
    {
        // The popup is set up before the picture is asked for, but opened only in the callback.
        var popup = OverlapUIManager.Instance.GetPopup<WaitingPanel>();
        popup.blackPanelNumberOfBlurs = 1;
        ScreenShotManager.Instance.TakeScreenShot([Camera], [0], () => OverlapUIManager.Instance.PopupDirectly<WaitingPanel>());
    }

    /// <summary>
    /// The first callback hands over the picture, the second one runs the animation on it.
    /// </summary>
    public void Split() =>
        ScreenShotManager.Instance.TakeScreenShotGeneneral([Camera], [0], useBlur: false, (picture, _) => split.picture!.Texture = picture, () =>
    {
        split.Object.Active = true;
        // Set before the start, so that the end of the animation finds it and hides the object
        // again.
        split.FinishAnimCallBack = () => split.Object.Active = false;
        split.StartAnim();
    });

    protected override void OnStarted() => frame.SetMask();
}
