/*
 * Plays a video in a fixed order: PlayVideo keeps the callback and opens the popup, which runs
 * StartClip to pause the music and start the player. The player's end, a failed start and the
 * popup all lead to CloseVideo, which stops the player and resumes the music. Finish then clears
 * the state, closes the popup and calls back.
 */
namespace ZarnGame.Client;

/// <summary>Plays the intro video over a popup. Whoever waits for it goes on at once if there is no video to play.</summary>
public sealed class VideoManager : MonoSingleton<VideoManager>
{
    private bool isVideoPlaying;
    private Action? finishVideoCallback;

    public static bool HasVideo => videoPlayer is not null && GameDefinitions.Instance.SHOULD_PLAY_VIDEO;

    private static IVideoPlayer? videoPlayer => PlatformKits.Current.Video;

    public bool GetIsVideoPlaying() => isVideoPlaying;

    /// <summary>True once per device.</summary>
    public bool ShouldPlayVideoAtStart()
    {
        var settings = ClientDataController.Instance.clientLocalData;
        if (videoPlayer is null || settings.hasSeenStartVideo) return false;
        // Saved before anything plays, so a video that is broken off isn't offered again. Without
        // a player the mark stays unset.
        settings.hasSeenStartVideo = true;
        settings.SetToPlayerPref();
        return true;
    }

    public void PlayVideo(Action? callback = null)
    {
        finishVideoCallback = callback;
        if (!HasVideo || Screens.PopupDirectly<VideoBackgroundPopup>(StartClip, showWithTransparentPanel: true) is null) Finish();
    }

    public void CloseVideo()
    {
        PlatformKits.Try(static () => videoPlayer?.Stop());
        AudioManager.Instance.Resume(EAudioType.Music);
        Finish();
    }

    private void StartClip()
    {
        isVideoPlaying = true;
        AudioManager.Instance.PauseAudio(EAudioType.Music);
        // If the player can't be started, closing at once resumes the music and lets the waiting
        // caller go on.
        if (!PlatformKits.Try(() => videoPlayer!.Play(CloseVideo))) CloseVideo();
    }

    private void Finish()
    {
        // Cleared before the call, so a second CloseVideo doesn't call back twice, and the
        // callback itself may play another video.
        var callback = finishVideoCallback;
        isVideoPlaying = false;
        finishVideoCallback = null;
        if (Screens.IsPanelExist<VideoBackgroundPopup>()) Screens.ClosePopupDirectly<VideoBackgroundPopup>();
        callback?.Invoke();
    }
}
