/*
 * Opens the leaderboard panel for a logged-in veteran and then steps through two other categories
 * and the info popup.
 */
namespace ZarnGame.Client;

/// <summary>The general boards of a veteran among the computer accounts.</summary>
public sealed class GeneralLeaderboardScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var panel = Manager.ShowPanel<GeneralLeaderboardPanel>();
        Step("unions", () => Choose(panel, category: 2));
        Step("heroes", () => Choose(panel, category: 1));
        Step("rewards", panel.OnClick_Info);
    }

    /// <summary>
    /// The index counts from 0 among the buttons found when the step runs.
    /// </summary>
    private static void Choose(GeneralLeaderboardPanel panel, int category) => panel.Object.GetComponentsInChildren<CategoryButtonUI>()[category].OnClick();
}
