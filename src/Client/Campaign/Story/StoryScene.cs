/*
 * Builds the story's screens from a WeekOld account: first the map, then steps for a condition
 * bubble, a series' page and the deck panel. The steps build on each other, as the page step
 * closes the bubble that the one before it opened.
 */
namespace ZarnGame.Client;

/// <summary>The story's map, a series' page and the choice of a deck.</summary>
public sealed class StoryScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var player = Player;
        var stages = PvEStoryModeStageExcelManager.Instance;
        var map = Manager.ShowPanel<PvEStoryModePanel>();
        Step("condition", () => map.entries[3].OnClick_Info());
        Step("page", () =>
        {
            Manager.ClosePopupDirectly<StoryStageConditionInfoPopup>();
            player.playerDBEntity!.HighestELO = 0;
            // One id is set as cleared and as just passed. Both have to be in place before Open,
            // which builds the buttons from the player's data and leads to the pass animation.
            player.SetCampaignCleared(ClientDataController.Instance.clientLocalData.justPassedCampaignID = stages.GetStage(1, 1)!.BattleID, true);
            StoryModeCharPagePopup.Open(1);
        });
        Step("deck", () =>
        {
            Manager.GetPanel<StoryModeMatchMakingPanel>().SetData(stages.GetStage(2, 4)!, static (_, _) => { });
            Manager.ShowPanel<StoryModeMatchMakingPanel>();
        });
    }
}
