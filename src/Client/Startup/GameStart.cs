using Engine;

namespace ZarnGame.Client;

/// <summary>Opens the game in the current world.</summary>
public static class GameStart
{
    /// <param name="packagedTables">Completes with the tables that ship with the program, once the server inside the game is ready, if there is one.</param>
    public static void Open(Task<TableSet> packagedTables)
    {
        var canvas = ShowFirstPicture();
        canvas.AddComponent(new GameLoading(AddProgress(canvas.Transform), packagedTables));
    }

    public static SceneObject ShowFirstPicture()
    {
        GameWorld.Enter();
        var canvas = new SceneObject("Start", rect: true);
        canvas.AddComponent<Canvas>();
        canvas.AddComponent<StartPicture>();
        return canvas;
    }

    /// <summary>Builds the interface and runs the start-up. The context must hold the packaged tables.</summary>
    public static void Launch()
    {
        // The first screens come before the language step, and show the packaged texts.
        var (context, language) = (GameContext.Current, GameLanguage.TableOf(GameLanguage.GetOrSetLanguage_InPlayerPref()));
        context.Language = context.Tables.LanguageBytes(language) is null ? GameDefinitions.Instance.DEFAULT_LANGUAGE : language;
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        var screens = InterfaceScene.MakeManager(canvas);
        if (!PermissionManager.IsNeeded)
        {
            ZarnGameManager.Instance.Launch();
            return;
        }
        screens.GetPanel<PermissionManager>().WhenReady = ZarnGameManager.Instance.Launch;
        screens.ShowPanel<PermissionManager>();
    }

    public static StartProgress AddProgress(Transform canvas)
    {
        var place = new SceneObject("Progress", canvas, rect: true);
        place.Rect.AnchorMin = place.Rect.AnchorMax = place.Rect.Pivot = new(0.5f, 0);
        place.Rect.AnchoredPosition = new(0, 40);
        place.Rect.Size = new(1500, 130);
        return place.AddComponent<StartProgress>();
    }
}
