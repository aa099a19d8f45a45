namespace ZarnGame.Client;

/// <summary>Connects the interface to battles, lessons, settings and the server's storage.</summary>
internal sealed class ScreenSurroundings : IScreenSurroundings
{
    public bool IsInBattle => ConnectionController.IsInBattle;

    public bool IsGuided => TutorialRuntimeManager.instance is { } lessons && lessons.isRuningTutorial();

    public bool AreLessonsPaused { set => TutorialRuntimeManager.ShouldCheckTutorial = !value; }

    public void RecheckLessons() => TutorialRuntimeManager.StaticRecheckTutorial();

    public void StoreLanguage(string language)
    {
        var settings = ClientDataController.Instance.clientLocalData;
        settings.playerLanguage = language;
        settings.SetToPlayerPref(ClientLocalData.PLAYER_LANGUAGE_NAME);
    }

    public HttpClient ClientFor(Uri address) => ServerRoute.Current.Storage.ClientFor(address);
}
