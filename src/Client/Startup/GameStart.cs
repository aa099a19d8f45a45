using Engine;

namespace ZarnGame;

/// <summary>Opens the game in the current world.</summary>
public static class GameStart
{
    /// <param name="findContent">Points the loaders at tables and texts. It may take a while and runs on a worker.</param>
    public static void Open(Action findContent)
    {
        GameWorld.Enter();
        var canvas = new SceneObject("Start", rect: true);
        canvas.AddComponent<Canvas>();
        canvas.AddComponent<StartPicture>();
        canvas.AddComponent(new GameLoading(AddProgress(canvas.Transform), findContent));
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
