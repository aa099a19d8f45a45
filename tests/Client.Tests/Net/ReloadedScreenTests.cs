/*
 * Opens one screen at a time, records what it shows, cuts the link and compares the content after
 * the reconnect. The constructor brings a veteran's game to the lobby, and ScreenContent supplies
 * both the record and the differences.
 */
using Engine;

namespace ZarnGame;

/// <summary>A broken link loads the whole player again. The screen that was open goes on showing the same.</summary>
public sealed class ReloadedScreenTests : IDisposable
{
    /// <summary>
    /// The fixed start time keeps whatever depends on the date the same from run to run.
    /// </summary>
    private readonly TestGame game = new(startedAt: new DateTime(2026, 1, 8, 12, 0, 0)) { FrameLength = 1 / 20.0 };
    private readonly TestPlayer ann;

    public ReloadedScreenTests()
    {
        ann = game.LogIn(AccountStage.Veteran);
        ann.Do(static () => Screens.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
    }

    private static OverlapUIManager Screens => OverlapUIManager.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(typeof(MainPanel))]
    [InlineData(typeof(NewCardDeckPanel))]
    [InlineData(typeof(ShopPanel))]
    [InlineData(typeof(UnionPanel))]
    [InlineData(typeof(MainQuestPanel))]
    [InlineData(typeof(FriendPanel))]
    [InlineData(typeof(MailBoxPanel))]
    [InlineData(typeof(PlayerInfoPanel))]
    [InlineData(typeof(LoginNthDayRewardPanel))]
    public void ItShowsTheSameAfterACut(Type screen)
    {
        // Screens open in three ways: the player's own info by its own method, popups by
        // PopupDirectly, the rest as panels.
        ann.Do(() =>
        {
            if (screen == typeof(PlayerInfoPanel)) PlayerInfoPanel.OpenOwn();
            else if (screen.IsSubclassOf(typeof(UIPopupBase))) Screens.PopupDirectly(screen);
            else Screens.ShowPanel(screen);
        });
        var before = ScreenContent.Watch(ann.Host);
        // Without this check a screen that failed to open would pass, as the lobby alone would be
        // compared with itself.
        Assert.Contains(before.Keys, thing => thing.Contains(screen.Name));
        ann.CutLink();
        ann.WaitUntilOnline();
        // The lobby's bubbles change by chance.
        var differences = ScreenContent.Differences(before, ScreenContent.Watch(ann.Host)).Where(static thing => !thing.Contains("randomHintList")).ToList();
        Assert.True(differences.Count == 0, string.Join('\n', differences));
    }
}
