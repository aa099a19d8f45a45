namespace ZarnGame;

/// <summary>A battle card's info popup and its level-up.</summary>
public sealed class CardInfoScene : InterfaceScene
{
    private const int ToyBomb = 1;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        CardInfoPopups.Open(ToyBomb);
        var popup = Manager.GetPopup<CardInfoPanel>();
        Step("mastery", () => popup.SwitchPanel(CardInfoPanel.CardPage.Expert));
        Step("level-up", popup.QuickLevelUp);
        Step("not owned", () =>
        {
            Manager.ClosePopupDirectly<CardLevelUpPanel>();
            CardInfoPopups.Open(BaseCardExcelManager.Instance.GetList().Where(card => card.cardType == ECardType.Normal).MaxBy(card => card.requiredArenaLevel)!.id);
        });
    }
}
