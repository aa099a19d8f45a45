namespace ZarnGame.Client;

/// <summary>The card of a request. A click opens its info at the player's own level.</summary>
public class CardInAskingPanelPrefab : UnionCardFace
{
    public void SetData(int cardId)
    {
        var card = CardUtility.CheckPlayerHasCard(cardId) ? CardUtility.GetCardDB(cardId)! : NewCardController.Preview(cardId).cardInfo;
        ShowFace(card, showsName: true, isActive: !card.ThisIsCharCardAndNotActiveYet());
    }
}
