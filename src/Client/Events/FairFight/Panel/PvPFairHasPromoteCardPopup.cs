using Engine;

namespace ZarnGame.Client;

/// <summary>Presents the event's promoted card at the player's first visit. When it closes, the card takes its place in the deck.</summary>
public class PvPFairHasPromoteCardPopup : UIPopupBase
{
    [Part] private DeckPreview_Card normalCard = null!;
    [Part] private DeckPreview_Character charCard = null!;
    [Part] private Text descText = null!;

    public override bool AutoHideByBlackBackground => false;

    public static void ShowCardInfo(int cardId, int level)
    {
        var card = new NewCardController(new CardDBEntity { CardID = cardId, CardLevel = level });
        CardInfoPopups.Open(card, card.IsCharacter ? CardDeckPanelState.ChooseChar : CardDeckPanelState.EditDeck, false);
    }

    /// <param name="overrideCardId">Shown instead of the promoted card, unless it is negative.</param>
    public void Init(PvPFairFightDetailExcelEntity? rules, int overrideCardId = -1)
    {
        if (rules?.PromotedCard() is null) return;
        var cardId = overrideCardId >= 0 ? overrideCardId : rules.promoteCardID;
        var card = new CardDBEntity { CardID = cardId, CardLevel = rules.LevelOf(cardId) };
        var isCard = card.cardExcel is { cardType: ECardType.Normal };

        normalCard.Object.Active = isCard;
        charCard.Object.Active = !isCard;
        if (isCard) normalCard.SetData(card);
        else charCard.SetData(card);
        charCard.progress.Object.Active = false;
        descText.Content = Localizer.GetLocalization("PvPFairFightPromotePanel", isCard ? "cardDescText" : "charDescText");
    }

    public override void OnPress_SmartphonePrev() => Onclick_ClosePop();

    public void Onclick_ClosePop()
    {
        // A card that is on its way out opens no info any more.
        normalCard.cardData = charCard.cardData = null;
        Screens.ClosePopupDirectly<PvPFairHasPromoteCardPopup>(static () =>
        {
            if (Screens.currentPanel is not PvPFairMatchMakingPanel panel) return;
            panel.RefreshSelectedDeck(holdPromotedCardBack: false);
            panel.SetFightButtonState();
        });
    }
}
