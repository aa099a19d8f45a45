/*
 * Builds a scene that brings up the lobby's tips in turn by changing a week-old account. Each step
 * sets the flag of the tip before, prepares the next one and then has TutorialRuntimeManager check
 * again.
 */
namespace ZarnGame.Client;

/// <summary>The lobby's tips when the union, the homeland and the deck editor open.</summary>
public sealed class OpenedFeaturesScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var player = Player;
        player.ClearFlag(PlayerData.SkipFirstVisits);
        player.playerChest!.Clear();
        player.ClearFlag("MentionUnionOpens");
        Manager.ShowPanel<MainPanel>();
        Step("homeland", () =>
        {
            player.SetFlag("MentionUnionOpens", "true");
            player.ClearFlag("MentionHomelandOpens");
            TutorialRuntimeManager.StaticRecheckTutorial();
        });
        Step("deck", () =>
        {
            player.SetFlag("MentionHomelandOpens", "true");
            // This tip is prepared through the number of wins, not by clearing a flag as the two
            // before are.
            player.playerDBEntity!.WinCount = 2;
            TutorialRuntimeManager.StaticRecheckTutorial();
        });
    }
}
