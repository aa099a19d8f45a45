/*
 * Shows the chosen deck with the event's promoted card merged in, and lets the player move that
 * card through the deck. PreparePromotedCard must run before RefreshSelectedDeck, which reads the
 * card and its place; a new deck or order goes through SetOrder, which redraws the deck and checks
 * the start button again.
 */
using Engine;

namespace ZarnGame.Client;

// The chosen deck, with the promoted card in it.
public partial class PvPFairMatchMakingPanel
{
    [Part] private PvPFairSelectedDeck selectedDeck = null!;
    [Part] private SceneObject noDeckPart = null!;
    [Part] private SceneObject promoteCardRegion = null!;
    [Part] private List<SceneObject> orderButtons = [];

    /// <summary><c>null</c> if the event promotes no card.</summary>
    [NotCopied] private AdditionalDeckCardData? additionalDeckCardData;

    /// <summary>A promoted card that isn't a hero takes an extra place.</summary>
    private bool HasExtraPlace => additionalDeckCardData is { cardType: AdditionalDeckCardType.InsertAfterCard };
    /// <summary>
    /// One place before each card and one after the last: with a limit of 8, a full deck gives 9
    /// places, 0 to 8. It is at least 1 without a deck, so the remainders below never divide by
    /// zero.
    /// </summary>
    private int OrderPlaces => Math.Min(ChosenDeck?.CardsInDeck.Count ?? 0, GameDefinitions.Instance.MAX_CARD_DECK) + 1;

    public void SelectDeck(DeckDBEntity deck)
    {
        currentDeckKey = deck.Key;
        SetOrder(0);
    }

    /// <param name="holdPromotedCardBack">Its popup is still to present it.</param>
    public void RefreshSelectedDeck(bool holdPromotedCardBack)
    {
        selectedDeck.Object.Active = ChosenDeck is not null;
        noDeckPart.Active = ChosenDeck is null;
        if (ChosenDeck is not { } chosen) return;

        var deck = new DeckDBEntity(chosen);
        // While the popup is pending a promoted hero is left out, but an extra card is still
        // inserted, so that its place exists and can be blanked below.
        if (HasExtraPlace || !holdPromotedCardBack) deck.UpdateDeckDataByOneAdditionalData(additionalDeckCardData);
        // ToDictionary throws on a repeated key, hence Distinct. Levels come from the event's
        // rules, or from the player's own cards without them.
        var cards = deck.CardsInDeck.Values.Select(static card => card.CardId).Append(deck.CharacterCardId).Distinct().ToDictionary(
            static id => id, id => new CardDBEntity { CardID = id, CardLevel = Rules?.LevelOf(id) ?? Player.playerCard![id].CardLevel });
        // With a limit of 8, an extra card asks for 9 slots and a promoted hero for 8; -1 means
        // that no card is promoted.
        var places = additionalDeckCardData is null ? -1 : GameDefinitions.Instance.MAX_CARD_DECK + (HasExtraPlace ? 1 : 0);

        selectedDeck.SetDeck(Player.playerDBEntity!, deck, cards, slotCount: places);
        selectedDeck.ShowSpecialTagForCard(additionalDeckCardData?.cardID ?? -1);
        if (HasExtraPlace && holdPromotedCardBack) selectedDeck.HideFirstCard();
    }

    public void Onclick_NextOrder() => SetOrder((additionalDeckCardData!.orderIndeck + 1) % OrderPlaces);

    /// <summary>
    /// Adding OrderPlaces keeps the remainder from going negative: with 9 places, place 0 steps
    /// back to (0 + 8) % 9 = 8.
    /// </summary>
    public void Onclick_PrevOrder() => SetOrder((additionalDeckCardData!.orderIndeck + OrderPlaces - 1) % OrderPlaces);

    public void Onclick_ShowPromoteCardInfo() => PvPFairHasPromoteCardPopup.ShowCardInfo(additionalDeckCardData!.cardID, additionalDeckCardData.cardLv);

    /// <summary>The card keeps its place from battle to battle.</summary>
    private void PreparePromotedCard()
    {
        // The old place is cut to the present deck, so currentDeckKey must be set first. Place 8
        // becomes 6 in a deck of 6 cards.
        additionalDeckCardData = Rules?.PromotedCard(Math.Min(additionalDeckCardData?.orderIndeck ?? 0, OrderPlaces - 1));
        promoteCardRegion.Active = additionalDeckCardData is not null;
        foreach (var button in orderButtons) button.Active = HasExtraPlace;
    }

    private void SetOrder(int order)
    {
        additionalDeckCardData?.orderIndeck = order;
        RefreshSelectedDeck(holdPromotedCardBack: false);
        SetFightButtonState();
    }
}
