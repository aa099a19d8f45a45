/*
 * Logs in a veteran account, opens the popup for card 2 through CardInfoPopups and then registers
 * steps that drive that one popup in turn, ending with a different card.
 */
namespace ZarnGame.Client;

/// <summary>A battle card's info popup and its level-up.</summary>
public sealed class CardInfoScene : InterfaceScene
{
    private const int Missile = 2;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        CardInfoPopups.Open(Missile);
        var popup = Manager.GetPopup<CardInfoPanel>();
        Step("mastery", () => popup.SwitchPanel(CardInfoPanel.CardPage.Expert));
        Step("level-up", popup.QuickLevelUp);
        Step("not owned", () =>
        {
            // The step before leads into the level-up, so its panel is closed before another
            // card's popup opens.
            Manager.ClosePopupDirectly<CardLevelUpPanel>();
            var cards = BaseCardExcelManager.Instance.GetList()
                .Where(card => card is { cardType: ECardType.Normal, functionalType: ECardFunctionalType.Normal });
            CardInfoPopups.Open(cards.MaxBy(card => card.requiredArenaLevel)!.id);
        });
    }
}
