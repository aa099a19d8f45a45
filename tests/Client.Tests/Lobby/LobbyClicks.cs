namespace ZarnGame;

internal static class LobbyClicks
{
    public static TestPlayer InLobby(this TestGame game, AccountStage stage)
    {
        var player = game.LogIn(stage);
        player.Run(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        return player;
    }

    /// <summary>Clicks the objects one after another, and lets animations and answers end after each.</summary>
    public static void Press(this TestPlayer player, params string[] names)
    {
        foreach (var name in names) player.Run(() => player.Host.Click(name));
    }

    public static void Run(this TestPlayer player, Action action)
    {
        player.Do(action);
        player.Host.Wait(0.6);
        player.WaitForAnswers();
    }
}
