/*
 * Fills one deck card of a profile: the inherited fields get the card's data and level, and the
 * display and label show them.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card of a profile's deck, with its level.</summary>
[NeedsRect]
public class CardInPlayerInfo : CardClickFunc
{
    [Part] public CardInfoDisplayBase cardInfoDisplay = null!;
    [Part] public Text cardLvText = null!;

    public virtual void InitData(CardDBEntity card)
    {
        cardData = card.cardExcel;
        level = card.CardLevel;
        // The display is set up without waiting, so the label may appear first.
        cardInfoDisplay.SetUpDisplay(new() { CardId = card.CardID, CardLevel = card.CardLevel }).Forget();
        cardLvText.Content = string.Format(Localizer.GetLocalization("UIPlayerInfo", "SlotCardLevelText"), card.CardLevel);
    }
}
