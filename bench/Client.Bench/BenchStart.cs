using Engine;
using ZarnGame;

internal static class BenchStart
{
    /// <summary>Does what the game has done by the time a player leaves the lobby for the first time.</summary>
    public static void LikeTheGame()
    {
        GameContent.Load();
        GameFonts.Use();
        GameSprites.Store.Bake().GetAwaiter().GetResult();
        IconLibrary.PrepareSigns();
        WarmUp.Start().GetAwaiter().GetResult();
    }

    public static World MakeWorld()
    {
        var world = new World();
        world.Screen.Set(1920, 1080);
        GameWorld.Enter();
        return world;
    }

    /// <summary>Gives the current world a player, who is still without a screen.</summary>
    public static OverlapUIManager Enter(PlayerData player)
    {
        var manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        ClientDataController.Instance.Install(player);
        return manager;
    }

    public static PlayerData NewPlayer()
    {
        var player = new PlayerData();
        new NewPlayerDataGOP_Standard().execute(player);
        return player;
    }
}
