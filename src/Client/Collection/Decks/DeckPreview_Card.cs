/*
 * Shows one card of a deck, or an empty place, and keeps what the inherited click handler needs to
 * open the card's popup.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One place of a deck preview: a card, or empty.</summary>
public class DeckPreview_Card : CardClickFunc
{
    [Part] private SceneObject areaHasCard = null!;
    [Part] private SceneObject areaHasNoCard = null!;
    [Part] private CardInfoDisplayBase cardInfoDisplay = null!;
    [Part] private SceneObject invalidImage = null!;
    [Part] private SceneObject specialCardTag = null!;

    public void SetData(CardDBEntity? card, bool valid = true)
    {
        invalidImage.Active = !valid;
        areaHasCard.Active = card != null;
        areaHasNoCard.Active = card == null;
        // Set before the early return, because a null here is what stops a click on an empty place
        // from opening the last card.
        cardData = card?.cardExcel;
        ShowHideSpecialTag(false);
        if (card == null) return;
        cardID = card.CardID;
        level = card.CardLevel;
        piece = card.CardPiece;
        // Reads the id and level stored just above. The task isn't awaited, so SetData may return
        // before the card is drawn.
        _ = SetCardInfo();
    }

    public Task SetCardInfo() => cardInfoDisplay.SetUpDisplay(new CardInfo { CardId = cardID, CardLevel = level });

    public void ShowHideSpecialTag(bool showOrHide) => specialCardTag.Active = showOrHide;
}
