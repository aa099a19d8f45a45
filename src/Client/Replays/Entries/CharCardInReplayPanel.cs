/*
 * Draws the hero's card with its active card, leaving the level to the base class's text.
 */
using Engine;

namespace ZarnGame.Client;

public class CharCardInReplayPanel : ReplayCardTile
{
    [Part] public GeneralCharCard generalCard = null!;

    protected override void Draw(int cardId, int cardLevel)
    {
        generalCard.InitBasicImage(cardId, showActiveCard: true);
        generalCard.InitDecoration(cardId, cardLevel, showName: false, showLevel: false);
    }
}
