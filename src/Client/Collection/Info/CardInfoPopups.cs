namespace ZarnGame.Client;

/// <summary>Opens the info popup that fits a card: the one for battle cards or the one for heroes.</summary>
public static class CardInfoPopups
{
    /// <summary>Shows the player's own record of the card, or its lowest level if they don't own it.</summary>
    public static void Open(int cardId, CardDeckPanelState state = CardDeckPanelState.Normal) =>
        Open(CardUtility.CheckPlayerHasCard(cardId) ? new NewCardController(CardUtility.GetCardDB(cardId)) : NewCardController.Preview(cardId), state);

    /// <param name="state">Only <see cref="CardDeckPanelState.Normal"/> offers a level-up.</param>
    /// <param name="cheatingForSingleBattle">A hero shows the fixed life of a solo battle's enemy.</param>
    public static void Open(NewCardController card, CardDeckPanelState state = CardDeckPanelState.Normal, bool cheatingForSingleBattle = false)
    {
        var screens = Screens;
        if (card.uICardType == NewCardDeckPanel.EUICardType.EmptyCard) return;
        if (card.IsCharacter)
        {
            screens.GetPopup<CharCardInfoPanel>().PreInit(card, state, cheatingForSingleBattle);
            screens.PopupDirectly<CharCardInfoPanel>();
            return;
        }
        screens.GetPopup<CardInfoPanel>().PreInit(card, state);
        screens.PopupDirectly<CardInfoPanel>();
    }
}
