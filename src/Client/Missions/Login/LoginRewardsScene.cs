namespace ZarnGame;

/// <summary>The two login calendars of a week-old account.</summary>
public sealed class LoginRewardsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var days = Manager.PopupDirectly<LoginNthDayRewardPanel>()!;
        Step("festival", () =>
        {
            days.OnClick_Close();
            Manager.PopupDirectly<LoginMoonRewardPanel>();
        });
    }
}
