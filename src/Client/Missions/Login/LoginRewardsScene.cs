/*
 * Opens the new player's calendar for a week-old account, sets its progress index to 6 and clicks
 * the claim button, then clears the popups and opens the activity's calendar in its place.
 */
namespace ZarnGame.Client;

/// <summary>The two login calendars of a week-old account.</summary>
public sealed class LoginRewardsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var days = Manager.PopupDirectly<LoginNthDayRewardPanel>()!;
        Step("late last day", () =>
        {
            Player.missionChain![EMissionChainType.LoginNthDayReward].NextReceiveProgressIndex = 6;
            days.Init();
            days.OnClick_GetThisDayReward();
        });
        Step("festival", () =>
        {
            Manager.ClearPopUp();
            Manager.PopupDirectly<LoginMoonRewardPanel>();
        });
    }
}
