using Engine;

namespace ZarnGame;

/// <summary>Opens the game in the current world.</summary>
public static class GameStart
{
    public static void Open()
    {
        GameWorld.Enter();
        var canvas = new SceneObject("Start", rect: true);
        canvas.AddComponent<Canvas>();
        canvas.AddComponent<StartPicture>();
    }
}
