namespace ZarnGame.Client;

/// <summary>A deck with the levels of its owner's cards, and what they add up to.</summary>
public sealed class DeckTotals(DeckDBEntity deck, IReadOnlyDictionary<int, CardDBEntity> owned)
{
    public CardDBEntity Hero { get; } = RecordOf(deck.CharacterCardId, owned);

    public List<CardDBEntity> Cards { get; } = deck.GetCardsList().ConvertAll(card => RecordOf(card.CardId, owned));

    public CharCardLevelExcelEntity? HeroLevel => CharCardLevelExcelManager.Instance.GetDataByIdLevel(Hero.CardID, Hero.CardLevel);

    public int Mana => Cards.Sum(static card => card.levelExcel?.manaCost ?? 0);

    /// <summary>The hero's life and what the cards add to it.</summary>
    public int Life => (int)(HeroLevel?.Life ?? 0) + Cards.Sum(static card => card.levelExcel?.providedHP ?? 0);

    /// <summary>The size of a full deck at the player's level.</summary>
    public static int SlotsOf(PlayerDBEntity player) => PlayerLevelUpExcelManager.Instance.GetDataByID(player.AccountLevel)?.maxNumberOfDeck ?? 0;

    private static CardDBEntity RecordOf(int cardId, IReadOnlyDictionary<int, CardDBEntity> owned) =>
        owned.GetValueOrDefault(cardId) ?? new CardDBEntity { CardID = cardId, CardLevel = NewCardController.LowestLevelOf(cardId) };
}
