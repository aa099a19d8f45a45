namespace ZarnGame;

/// <summary>The cards that one roll can still draw. Cards that the player lacks, or has collected least of, are the likeliest.</summary>
/// <param name="excluded">Cards that are never drawn.</param>
public sealed class CardPieceChanceCompute(PlayerData playerData, int arenaLv, IReadOnlyCollection<int>? excluded = null)
{
    private const int NO_CARD_CHANCE_AVOID_ZERO = 10;
    private const int MIN_CARD_PIECE_AVOID_ZERO_DEVIDE = 20;
    private const int MAX_CARD_PIECE_AVOID_ZERO_DEVIDE = 200;

    private readonly Dictionary<CardRarityType, List<(double Weight, int CardId)>> chanceTable = [];

    /// <summary>Draws a card's id and takes it out of the pool; <c>null</c> if none of the rarity is left.</summary>
    public int? GetNextCard(CardRarityType rarity)
    {
        if (!chanceTable.TryGetValue(rarity, out var cards)) chanceTable[rarity] = cards = Weigh(rarity);
        if (cards.Count == 0) return null;
        double total = 0;
        foreach (var card in cards) total += card.Weight;

        var draw = RandomGenerator.nextDouble(0, total);
        var index = 0;
        while (index < cards.Count - 1 && (draw -= cards[index].Weight) > 0) index++;
        var cardId = cards[index].CardId;
        cards.RemoveAt(index);
        return cardId;
    }

    private List<(double, int)> Weigh(CardRarityType rarity)
    {
        var unlocked = BaseCardExcelManager.Instance.ChestCardsOf(rarity, arenaLv);
        var cards = new List<(double, int)>(unlocked.Count);
        foreach (var cardId in unlocked)
        {
            if (excluded?.Contains(cardId) == true) continue;
            var pieces = playerData.GetAccumulatedCardPiece(cardId, out bool isOwned);
            var divisor = isOwned ? Math.Clamp(pieces, MIN_CARD_PIECE_AVOID_ZERO_DEVIDE, MAX_CARD_PIECE_AVOID_ZERO_DEVIDE) : NO_CARD_CHANCE_AVOID_ZERO;
            cards.Add((1.0 / divisor, cardId));
        }
        return cards;
    }
}
