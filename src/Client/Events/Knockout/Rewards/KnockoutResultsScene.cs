namespace ZarnGame.Client;

/// <summary>A season that has ended, and the way to it from the lobby.</summary>
public sealed class KnockoutResultsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld, new DateTime(2026, 1, 1, 14, 10, 0));
        var topArea = Manager.ShowPanel<Knockout_RewardPanel>().Object.GetComponentInChildren<KO_TopArea>(includeInactive: true)!;
        Step("rewards", topArea.OnClick_Gift);
        Step("bracket", () => Manager.ClosePopupDirectly<KnockoutRewardPopUp>(topArea.OnClick_Schedule));
        Step("lobby", () => Manager.ShowPanel<MainPanel>());
    }
}
