namespace ZarnGame.Client;

/// <summary>The party's panel with the season's starter deck, its ranking and its opening hours.</summary>
public sealed class PartyScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var panel = Manager.ShowPanel<MultiplayerMatchMakingPanel>();
        Step("ranking", panel.OnClick_Leaderboard);
        Step("hours", () => Manager.ClosePopupDirectly<PartyLeaderboardPopup>(panel.OnClick_Info));
    }
}
