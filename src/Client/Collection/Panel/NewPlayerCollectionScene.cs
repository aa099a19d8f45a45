namespace ZarnGame.Client;

/// <summary>The collection before the first win: the deck is locked, and most heroes and wonders are missing.</summary>
public sealed class NewPlayerCollectionScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        Manager.ShowBar<NewPlayerDataBarPanel>().UpdatePlayerInfo();
        var panel = Manager.ShowPanel<NewCardDeckPanel>();
        Step("heroes", () => panel.OnClick_CharTab(0));
        Step("wonders", () => panel.ShowWonderPage(0));
    }
}
