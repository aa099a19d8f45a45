/*
 * Shows a profile's hero card and sets the cardData and level inherited from CardClickFunc from
 * the same record, so that they agree with the picture.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The hero of a profile's deck.</summary>
[NeedsRect]
public class CharCardInPlayerInfo : CardClickFunc
{
    [Part] public GeneralCharCard generalCharCard = null!;

    public void InitData(CardDBEntity characterCard)
    {
        cardData = characterCard.cardExcel;
        level = characterCard.CardLevel;
        generalCharCard.InitBasicImage(characterCard.CardID, showActiveCard: true);
        generalCharCard.InitDecoration(characterCard.CardID, characterCard.CardLevel, showName: true, showLevel: true);
    }
}
