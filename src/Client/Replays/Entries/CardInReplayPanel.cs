/*
 * Draws a deck card with its type icon and cost; the level is left to the base class's own text.
 */
using Engine;

namespace ZarnGame.Client;

public class CardInReplayPanel : ReplayCardTile
{
    [Part] public GeneralCard generalCard = null!;

    protected override void Draw(int cardId, int cardLevel)
    {
        generalCard.InitBasicImage(cardId);
        generalCard.InitDecoration(cardId, cardLevel, showCardFuncTypeIcon: true, showName: false, showLevel: false, showCost: true);
    }
}
