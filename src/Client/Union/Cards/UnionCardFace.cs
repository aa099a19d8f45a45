/*
 * Shows a card with one of two faces, one for heroes and one for other cards. ShowFace also stores
 * the card's data in the inherited fields, which derived classes read afterwards.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The picture of a battle card or a hero on the union's screens.</summary>
[NeedsRect]
public abstract class UnionCardFace : CardClickFunc
{
    [Part] public GeneralCard generalCard = null!;
    [Part] public GeneralCharCard generalCharCard = null!;

    /// <param name="showsName">Small faces have no room for it.</param>
    protected void ShowFace(CardDBEntity card, bool showsName, bool isActive = true)
    {
        cardData = card.cardExcel;
        cardID = card.CardID;
        level = card.CardLevel;
        piece = card.CardPiece;
        // Both patterns fail on a missing table row, so such a card shows neither face.
        generalCard.Object.Active = cardData is { cardType: not ECardType.Character };
        generalCharCard.Object.Active = cardData is { cardType: ECardType.Character };
        if (generalCharCard.Object.Active)
        {
            generalCharCard.InitBasicImage(cardID, isActive);
            // Neither face draws the level; a class that wants it has to set a text of its own.
            generalCharCard.InitDecoration(cardID, level, showsName, showLevel: false);
        }
        else if (generalCard.Object.Active)
        {
            generalCard.InitBasicImage(cardID);
            generalCard.InitDecoration(cardID, level, showCardFuncTypeIcon: true, showsName, showLevel: false, showCost: true);
        }
    }
}
