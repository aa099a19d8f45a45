/*
 * Draws a hero card for the knockout screens; without card data it shows the empty image and is
 * decorated with id 0.
 */
using Engine;

namespace ZarnGame.Client;

public class CharCardInKnockoutPanel : KnockoutCardView
{
    [Part] private GeneralCharCard generalCard = null!;

    protected override void Draw()
    {
        if (cardData is not null) generalCard.InitBasicImage(cardData.id, showActiveCard: true);
        else generalCard.InitEmptyImage();
        generalCard.InitDecoration(cardData?.id ?? 0, level, showName: false, showLevel: false);
    }
}
