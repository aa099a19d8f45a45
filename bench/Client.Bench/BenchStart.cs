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
}
