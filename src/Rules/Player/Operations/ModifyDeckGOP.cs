/*
 * Tests a deck's number, card types, character and slots in that order, and stores it under its
 * key if nothing is refused. PlayerData.CheckDeckIsViable runs the same check on stored decks, so
 * a rule changed here also decides which of them may go into battle.
 */
namespace ZarnGame;

/// <summary>Saves a deck. Its check is the rule for decks everywhere.</summary>
public class ModifyDeckGOP(DeckDBEntity? deck) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (deck == null) return GameOPResultCode.EmptyDeckError;
        // Only a new deck can raise the count, so saving over an existing one passes even at
        // MAX_DECK.
        if (deck.Key == DeckDBEntity.NewDeckKey && playerData.GetDecksByType(deck.deckType).Count >= GameDefinitions.Instance.MAX_DECK)
            return GameOPResultCode.TooManyDeckError;
        if (!deck.CheckAllCardMatchDeckType()) return GameOPResultCode.CardNotMatchDeckType;

        var character = CheckCharacter(deck.CharacterCardId, playerData);
        return character.IsGeneralSuccsess() ? CheckSlots(deck, playerData) : character;
    }

    /// <summary>
    /// The given object itself becomes the stored deck, so later changes to it show in the player's
    /// data.
    /// </summary>
    protected override void Apply(PlayerData playerData) => (playerData.playerDeck ??= [])[deck!.Key] = deck;

    private static GameOPResultCode CheckCharacter(int cardId, PlayerData playerData)
    {
        if (playerData.playerCard?.GetValueOrDefault(cardId) is not { } card) return GameOPResultCode.IDontHaveThatCardError;
        if (card.cardExcel is not { cardType: ECardType.Character }) return GameOPResultCode.CharacterCardNotRightError;
        return card.IsCardNotActiveYet() ? GameOPResultCode.CharCardNotActivateError : GameOPResultCode.Success;
    }

    private static GameOPResultCode CheckSlots(DeckDBEntity deck, PlayerData playerData)
    {
        var cards = new Dictionary<int, int>();
        var rarities = new Dictionary<CardRarityType, int>();
        foreach (var (index, slot) in deck.CardsInDeck)
        {
            // Locked cards need no ownership and count towards no limit; even their index isn't
            // compared.
            if (slot.excelData is { IsLockedCard: true }) continue;
            if (slot.index != index) return GameOPResultCode.DeckCardIndexError;
            if (playerData.playerCard?.ContainsKey(slot.CardId) != true || slot.excelData is not { } row) return GameOPResultCode.IDontHaveThatCardError;

            // Without a row for the rarity both comparisons with null are false, so no limit
            // applies. With a singleCardAllowInDeck of 2, the third copy makes 3 > 2 and is
            // refused.
            var allowed = CardRarityExcelManager.Instance.GetDataByRarity(row.rarityType);
            cards[slot.CardId] = cards.GetValueOrDefault(slot.CardId) + 1;
            if (cards[slot.CardId] > allowed?.singleCardAllowInDeck) return GameOPResultCode.ExceedSingleCardInDeckError;
            rarities[row.rarityType] = rarities.GetValueOrDefault(row.rarityType) + 1;
            if (rarities[row.rarityType] > allowed?.allCardAllowInDeck) return GameOPResultCode.ExceedRarityCardInDeckError;
        }
        return GameOPResultCode.Success;
    }
}
