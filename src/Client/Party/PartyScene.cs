namespace ZarnGame;

/// <summary>The party's panel with the season's starter deck, and its opening hours.</summary>
public sealed class PartyScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var panel = Manager.ShowPanel<MultiplayerMatchMakingPanel>();
        Step("hours", panel.OnClick_Info);
    }
}
