using Engine;

namespace ZarnGame.Client;

/// <summary>A card of a shared deck, with its level. A click opens its info.</summary>
public class CardInChatPanelPrefab : UnionCardFace
{
    [Part] public Text levelText = null!;

    public void SetData(DeckCard deckCard)
    {
        ShowFace(new CardDBEntity { CardID = deckCard.cardID, CardLevel = deckCard.cardLevel }, showsName: false);
        levelText.Content = UnionTexts.Get("CardLevel", deckCard.cardLevel);
    }
}
