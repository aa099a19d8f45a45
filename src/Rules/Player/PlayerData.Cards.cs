namespace ZarnGame;

public partial class PlayerData
{
    private const float NoGrowthLimit = 10000;

    /// <summary>0 for a card that the player lacks.</summary>
    public int GetCurrentCardPiece(int cardId) => playerCard?.GetValueOrDefault(cardId)?.CardPiece ?? 0;

    public bool CheckHasCards(List<int> cardIds) => playerCard != null && cardIds.TrueForAll(playerCard.ContainsKey);

    public SortedDictionary<int, DeckDBEntity> GetDecksByType(EDeckType type)
    {
        var decks = new SortedDictionary<int, DeckDBEntity>();
        foreach (var (key, deck) in playerDeck ?? [])
            if (deck.deckType == type) decks[key] = deck;
        return decks;
    }

    /// <summary>An empty deck when there is none.</summary>
    public DeckDBEntity GetFirstDeckByType(EDeckType type) => GetDecksByType(type).Values.FirstOrDefault() ?? new DeckDBEntity();

    /// <summary>Wherever a deleted deck is remembered as the last one used, the first deck of its type takes its place.</summary>
    public void ReplaceLastUsedDeck(int deletedKey, EDeckType type)
    {
        if (playerDBEntity is not { } player) return;
        var first = GetFirstDeckByType(type).Key;
        foreach (var battle in Enum.GetValues<LastDeckType>())
            if (player.GetLastUsedDeck(battle) == deletedKey) player.SetLastUsedDeck(battle, first);
    }

    /// <summary>Whether a stored deck may go into battle.</summary>
    public GameOPResultCode CheckDeckIsViable(int deckIndex) =>
        playerDeck?.GetValueOrDefault(deckIndex) is { } deck ? new ModifyDeckGOP(deck).check(this) : GameOPResultCode.EmptyDeckError;

    /// <summary>The pieces spent on a card so far plus those still held.</summary>
    public int GetAccumulatedCardPiece(int cardId, out bool hasCard)
    {
        var card = playerCard?.GetValueOrDefault(cardId);
        hasCard = card != null;
        if (card?.cardExcel is not { } row || CardLevelUpExcelManager.Instance.getMinLvDataByRarity(row.rarityType) is not { } lowest)
            return GetCurrentCardPiece(cardId);
        // The lowest level's own row counts, too; one of its pieces is the card itself.
        return CardLevelUpExcelManager.Instance.GetCumulatedPieceOffset(row.rarityType, lowest.lv - 1, card.CardLevel) - 1 + card.CardPiece;
    }

    /// <summary>The levels that the player's cards have gained above their lowest ones.</summary>
    public void GetCardGrowthLv(out int totalCardLv, out int totalCharCardLv, EDeckType deckType)
    {
        totalCardLv = totalCharCardLv = 0;
        foreach (var card in playerCard?.Values ?? Enumerable.Empty<CardDBEntity>())
        {
            if (card.cardExcel is not { functionalType: ECardFunctionalType.Normal } row || row.rarityType.GetCardDeckType() != deckType) continue;
            var gained = Math.Max(0, card.CardLevel - (CardLevelUpExcelManager.Instance.getMinLvDataByRarity(row.rarityType)?.lv ?? card.CardLevel));
            if (row.cardType == ECardType.Normal) totalCardLv += gained;
            else if (row.cardType == ECardType.Character) totalCharCardLv += gained;
        }
    }

    /// <summary>What such levels add to everything, in percent: 100 is no growth.</summary>
    /// <param name="reachLimit">The arena allows no more.</param>
    public float GetNowGrowthRaio(int totalCardLv, int totalCharCardLv, out bool reachLimit)
    {
        var cards = CardGrowthValueExcelManager.Instance.GetCumulatedIncValue(totalCardLv);
        var characters = CharCardGrowthValueExcelManager.Instance.GetCumulatedIncValue(totalCharCardLv);
        var growth = ((1 + cards / 100) * (1 + characters / 100) - 1) * 100;
        var limit = GrowthLimitForArenaExcelManager.Instance.GetDataByID(playerDBEntity?.ArenaLV ?? 1)?.LimitValue ?? NoGrowthLimit;
        reachLimit = growth >= limit;
        return Math.Min(growth, limit) + 100;
    }
}
