namespace ZarnGame;

/// <summary>Shows what a card does.</summary>
public static class CardInfoPopups
{
    public static void Open(NewCardController card, CardDeckPanelState state = CardDeckPanelState.Normal, bool cheatingForSingleBattle = false) =>
        OverlapUIManager.Instance.Tell(card.cardInfo.GetDescNew(isComplicated: false));
}
