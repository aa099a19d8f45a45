/*
 * Answers the interface's questions about battles and lessons from live state at each call,
 * keeping none of its own, and passes settings and HTTP clients on to the connection and the
 * server route.
 */
namespace ZarnGame.Client;

/// <summary>Connects the interface to battles, lessons, settings and the server's storage.</summary>
internal sealed class ScreenSurroundings : IScreenSurroundings
{
    public bool IsInBattle => ConnectionController.IsInBattle;

    /// <summary>
    /// With no lesson manager yet, the pattern fails and the player counts as not guided.
    /// </summary>
    public bool IsGuided => TutorialRuntimeManager.instance is { } lessons && lessons.isRuningTutorial();

    public bool AreLessonsPaused { set => TutorialRuntimeManager.ShouldCheckTutorial = !value; }

    public void RecheckLessons() => TutorialRuntimeManager.StaticRecheckTutorial();

    public void SendSettings(PlayerSettingDBEntity settings, Action? onAnswer)
    {
        // Without a login nothing is sent, yet onAnswer runs at once, so a caller that waits for
        // it still goes on.
        if (ConnectionController.Instance.isLogin) ConnectionController.Instance.SendUpdatePlayerSettingRequest(settings, _ => onAnswer?.Invoke());
        else onAnswer?.Invoke();
    }

    public HttpClient ClientFor(Uri address) => ServerRoute.Current.Storage.ClientFor(address);
}
