namespace ZarnGame;

public sealed class LobbyPromptTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheLobbySetsItsFlagAndCelebratesTheFirstWinOnce()
    {
        var ann = game.Launch();
        ann.WaitFor(() => ann.Stored.HasFlag("MentionFreeBattle"), "the flag is stored");

        ann.Change(static player => player.playerDBEntity!.WinCount = 1);
        ann.WaitFor<FirstVictoryPopup>();
        ann.WaitFor(() => ann.Read(static () => MainPanel.Loaded!.State) == LobbyState.Idle, "the popup has closed itself");
        ann.Host.Wait(1.5);

        Assert.Equal(nameof(MainPanel), ann.Read(static () => OverlapUIManager.Instance.GetTopUI()));
    }
}
