namespace ZarnGame.Client;

/// <summary>The lobby of a week-old account, and what a won battle brings to it.</summary>
public sealed class LobbyScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var lobby = Manager.ShowPanel<MainPanel>();
        Step("after a win", () =>
        {
            lobby.SaveNextELO(Player.playerDBEntity!.ELO + 70);
            lobby.StoreFinalReward(new() { rewards = [new() { rewardType = FinalRewardType.Money, quantity = 45 }] });
            lobby.OnShowOver();
        });
        Step("quit", lobby.OnClick_QuitGame);
    }
}
