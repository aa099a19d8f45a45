/*
 * Builds a computer player from a personality row and its deck rows. The constructor that takes
 * rows fills the deck, gives each known card a level and creates the AI data. The constructor that
 * takes a key looks the rows up, runs the other one first, and then adds the use thresholds and
 * card combinations.
 */
namespace ZarnGame;

/// <summary>Everything needed to seat a computer player: deck, card levels and personality.</summary>
public class AIPlayerDataPlusDeck
{
    private const int DeckKey = -100;
    /// <summary>
    /// Stays in the deck only if no row has a negative CardOrder.
    /// </summary>
    private const int FallbackCharacter = 1011;

    public AIPlayerData aiData;
    public DeckDBEntity deck;
    /// <summary>By card id.</summary>
    public Dictionary<int, CardDBEntity> playerOwnCard = [];

    public AIPlayerDataPlusDeck(string personalityKey, bool ignoreExcelLv, bool shouldShuffle)
        : this(FindPersonality(personalityKey), FindDeck(FindPersonality(personalityKey)), ignoreExcelLv, shouldShuffle)
    {
        // Looked up again because the arguments of the chained constructor can't be kept in a
        // local.
        var personality = FindPersonality(personalityKey);
        aiData.GenerateThesholdData(personality, FindDeck(personality));
        aiData.GenerateCombo(AI_ComboListExcelManager.Instance.GetCombokData(personality.usingDeckID));
    }

    /// <summary>
    /// Leaves aiData without thresholds and combinations; a caller that needs them must generate
    /// them afterwards.
    /// </summary>
    public AIPlayerDataPlusDeck(
        AI_PersonalityExcelEntity personality, List<AI_UsingDeckExcelEntity> deckRows, bool ignoreExcelLv, bool shouldShuffle)
    {
        // Holds positions in deckRows, not card ids or CardOrder values, so it is compared with
        // the loop index.
        var strongerCards = personality.GetOffsetCardIndex(deckRows.Count).ToHashSet();
        deck = new DeckDBEntity { Key = DeckKey, CharacterCardId = FallbackCharacter };
        for (var i = 0; i < deckRows.Count; i++)
        {
            var row = deckRows[i];
            // A negative CardOrder marks the character; if several rows have one, the last wins.
            if (row.CardOrder < 0) deck.CharacterCardId = row.CardID;
            else deck.CardsInDeck.Add(row.CardOrder, new DeckCardDBEntity { index = row.CardOrder, CardId = row.CardID });
            Own(row.CardID, personality.AccountLv + (strongerCards.Contains(i) ? 1 : 0), ignoreExcelLv);
        }
        if (shouldShuffle)
        {
            var cards = deck.GetCardsList();
            // The return value is ignored: the list has to be reordered in place before it is
            // stored back.
            RandomGenerator.GetRandomSortList(cards);
            deck.StoreCardList(cards);
        }
        aiData = new AIPlayerData(personality);
    }

    /// <summary>
    /// Skips ids without a base card row. For an id that occurs twice, the later row's level stays.
    /// </summary>
    private void Own(int cardId, int level, bool atStandardLevel)
    {
        if (BaseCardExcelManager.Instance.GetDataByID(cardId) is not { } card) return;
        var rarity = CardRarityExcelManager.Instance.GetDataByRarity(card.rarityType)!;
        // The highest of three wins: level 3 asked for, lowest row 5 and rarity minimum 4 give 5.
        // At the standard level, the requested one has no effect.
        level = atStandardLevel ? rarity.standardLevel : Math.Max(Math.Max(level, LowestLevel(card)), rarity.minLevel);
        playerOwnCard[cardId] = new CardDBEntity { CardID = cardId, CardLevel = level };
    }

    /// <summary>
    /// Characters keep their levels in a table of their own. A card without any level row fails
    /// here with a null reference.
    /// </summary>
    private static int LowestLevel(BaseCardExcelEntity card) => card.cardType == ECardType.Character
        ? CharCardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card.id)!.cardLevel
        : CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card.id)!.cardLevel;

    private static AI_PersonalityExcelEntity FindPersonality(string key) => AI_PersonalityExcelManager.Instance.GetDataByID(key)
        ?? throw new InvalidOperationException($"There is no computer player {key}");

    private static List<AI_UsingDeckExcelEntity> FindDeck(AI_PersonalityExcelEntity personality) =>
        AI_UsingDeckExcelManager.Instance.GetDeckData(personality.usingDeckID)
        ?? throw new InvalidOperationException($"There is no deck {personality.usingDeckID} for the computer player {personality.personalityID}");
}
