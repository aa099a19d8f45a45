using Engine;

namespace ZarnGame.Client;

/// <summary>A card picture that opens the card's info popup, without a level-up. Templates bind a click to <see cref="OnPointerClick"/>.</summary>
public class CardClickFunc : Component
{
    [NotCopied] public BaseCardExcelEntity? cardData;
    [NotCopied] public int level;
    [NotCopied] public int piece;
    [NotCopied] public int cardID;
    [NotCopied] public bool CheatingForSingleBattle;

    public virtual void OnPointerClick()
    {
        if (cardData == null) return;
        var card = new NewCardController(new CardDBEntity { CardID = cardData.id, CardLevel = level, CardPiece = piece });
        CardInfoPopups.Open(card, card.IsCharacter ? CardDeckPanelState.ChooseChar : CardDeckPanelState.EditDeck, CheatingForSingleBattle);
    }

    protected override void OnFrame()
    {
        if (Pointer.IsRightClickOn(Object)) OnPointerClick();
    }
}
