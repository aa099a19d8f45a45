/*
 * Lies over the screen during a video; its close handler and the back key both end in
 * VideoManager.CloseVideo, which closes the popup too.
 */
namespace ZarnGame.Client;

public class VideoBackgroundPopup : UIPopupBase
{
    public override bool AutoHideByBlackBackground => false;

    public void OnClick_CloseVideo() => VideoManager.Instance.CloseVideo();

    public override void OnPress_SmartphonePrev() => OnClick_CloseVideo();
}
