/*
 * Walks through the shopping event's screens in steps, for looking at them. It logs in at a fixed
 * time, opens the event's tab and keeps it, and the steps then call the tab's button handlers
 * directly. The steps for the fights and the boss first clear the popups left open before them.
 */
namespace ZarnGame.Client;

/// <summary>The shopping event on its second day: the union's tab, the board, the screen before a boss fight, and the tally at its end.</summary>
public sealed class ShoppingEventScene : InterfaceScene
{
    private static readonly DateTime Tuesday = new(2026, 1, 6, 19, 0, 0);

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran, Tuesday);
        var union = Manager.ShowPanel<UnionPanel>();
        union.OpenPanelNew(EUnionSubType.ShoppingEvent);
        var tab = (UnionShoppingEventSubPanel)union.CurrentSubPanel!;

        Step("An item is finished", tab.TestFlyObject);
        Step("Board", tab.OnClick_LeaderBoard);
        Step("Fights", () =>
        {
            Manager.ClearPopUp();
            tab.OnClick_History();
        });
        Step("Boss", () =>
        {
            Manager.ClearPopUp();
            tab.allMaterials[1].OnClick_GoBattle();
        });
        Step("Tally", () =>
        {
            // Tuesday at 19:00 plus 1.5 days is Thursday at 07:00. TestRefreh has to come before
            // OnClick_ReceipePopup, because it fills the recipe popup.
            TimeControl.SetServerDatetime(Tuesday.AddDays(1.5));
            Manager.ShowPanel<UnionPanel>();
            tab.TestRefreh();
            tab.OnClick_ReceipePopup();
        });
        Step("Reward", () => new GetUnionShopActLeaderboardRequestAndResponseHandler(UnionActivityDBEntity.CurrentRun, 0, response =>
        {
            // A fixed rank makes the view independent of the rank in the answer.
            response.shoppingActivityLeaderboardData!.selfUnionRecord!.rank = 2;
            Manager.GetPopup<GuildEvent_LeaderboardRewardPopup>().SetData_BeforePopup(response);
            Manager.PopupDirectly<GuildEvent_LeaderboardRewardPopup>();
        }).Send());
    }
}
