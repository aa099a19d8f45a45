namespace ZarnGame.Client;

/// <summary>The small popups that only the tutorial opens, and a notice of the top bar.</summary>
public sealed class LobbyPopupsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Open<FirstVictoryPopup>();
        Step("new hero", Open<GetHeroQuibPopup>);
        Step("donation", () =>
        {
            Manager.ClearStack_ForceVer();
            var donor = new SmallPlayerData { playerKey = "7", tinyData = new() { playerName = "Juniper" } };
            TopNotificationBar.Instance.receiveDonateCardBar.waitTime = 20;
            TopNotificationBar.Instance.StoreReceiveDonateCard(new(donor, new() { CardID = BaseCardExcelManager.Instance.GetList()[8].id }));
        });
    }

    private void Open<T>() where T : PresentationPopup
    {
        Manager.ClearStack_ForceVer();
        // It stays open, to be looked at.
        Manager.PopupDirectly<T>()!.animCallback.hideAnimCallback = null;
    }
}
