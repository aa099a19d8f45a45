/*
 * Draws a deck card for the knockout screens, with its cost and type icon only when the card is
 * known.
 */
using Engine;

namespace ZarnGame.Client;

public class CardInKnockoutPanel : KnockoutCardView
{
    [Part] private GeneralCard generalCard = null!;

    protected override void Draw()
    {
        var isKnown = cardData is not null;
        if (isKnown) generalCard.InitBasicImage(cardData!.id);
        else generalCard.InitEmptyImage();
        // An unknown card is decorated with id 0.
        generalCard.InitDecoration(cardData?.id ?? 0, level, showCardFuncTypeIcon: isKnown, showName: false, showLevel: false, showCost: isKnown);
    }
}
