namespace ZarnGame.Client;

/// <summary>Plays the intro video over the whole screen.</summary>
public interface IVideoPlayer
{
    /// <param name="onEnd">Called when the clip reaches its end, but not after <see cref="Stop"/>.</param>
    void Play(Action onEnd);

    void Stop();
}
