/*
 * Shows the fights of tutorial type 4 and plays the farewell when the reward is taken. StartShake
 * sends the requests and starts the shake, whose end calls TakeScreenShot. The shot becomes the
 * picture of the split animation, StartSplit puts that in place of the content, and Close hands
 * over to the lobby's OnShowOver. Each step is started by the callback of the one before.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The fights of tutorial type 4. It stands in for the lobby until its reward is taken; then it shakes and splits open.</summary>
public class TutorialFightsPopup : TutorialFightsPopupBase
{
    public const int TutorialType = 4;

    [Part] public SelfShake_RectTransform shake = null!;
    [Part] public UpdateMaterialParamWithAnim splitImageAnim = null!;

    public override bool AutoHideByBlackBackground => false;

    public override void OnShow()
    {
        base.OnShow();
        // StartSplit leaves this object active, so another show has to switch it off again.
        splitImageAnim.Object.Active = false;
    }

    public override void OnPress_SmartphonePrev() => QuitQuestion.Ask();

    public override void StartShake()
    {
        shake.ShakeFinishCallBack = TakeScreenShot;
        shake.StartShake(shake.shakeTime, magnitude: 0);
        new TutorialCheatRequestAndResponseHandler(Tutorial_FinishBattle_CheatGOP.FLAG_NAME, skipFlag: true).Send();
        if (!Player.HasFlag(PlayerData.FirstBattle)) new SetPlayerFlagRequestAndResponseHandler(PlayerData.FirstBattle, "true").Send();
    }

    private void TakeScreenShot()
    {
        // Without a camera or its blur there is no shot to split, and the popup closes at once.
        if (Screens.myCanvas.Camera is not { } camera || camera.GetComponent<BlurEffect>() is not { } blur) Close();
        else ScreenShotManager.Instance.TakeScreenShotGeneneral([blur], [0], useBlur: false, (shot, _) => splitImageAnim.picture!.Texture = shot, StartSplit);
    }

    private void StartSplit()
    {
        // The content goes only after the shot, so that the picture can still show it.
        content.Active = false;
        splitImageAnim.Object.Active = true;
        splitImageAnim.FinishAnimCallBack = Close;
        backdrop.Object.Active = false;
        splitImageAnim.StartAnim();
    }

    private static void Close() => Screens.ClosePopupDirectly<TutorialFightsPopup>(Screens.GetPanel<MainPanel>().OnShowOver);
}
