/*
 * Loads one side's row and forced deck, and writes them over a player's battle info. The
 * constructor does the lookups, isValid tells whether they succeeded, and MakePlayerInfoAbsorbThis
 * applies the result. On an invalid side that method changes nothing.
 */
namespace ZarnGame;

/// <summary>One side of a <see cref="CustomFightCombinedData"/>.</summary>
public class CustomFightCombined_PlayerData
{
    public string playerBattleId;
    public CustomFightPlayerExcelEntity? playerExcel;

    /// <summary>By card order; empty if the side plays its own deck.</summary>
    public Dictionary<int, CustomFightDeckExcelEntity>? deckExcelTable;

    public CustomFightCombined_PlayerData(string playerBattleId)
    {
        this.playerBattleId = playerBattleId;
        playerExcel = CustomFightPlayerExcelManager.Instance.GetDataByID(playerBattleId);
        // A missing row gives null, which isValid rejects, while a side with its own deck gets an
        // empty table, which passes.
        deckExcelTable = playerExcel is { isUseForceDeck: false } ? [] : playerExcel?.CustomFightDeckTable;
    }

    public bool isValid => playerExcel != null && deckExcelTable != null;

    /// <summary>Overwrites what the side forces on a player. Call it before the battle has read the player's life or cards.</summary>
    public void MakePlayerInfoAbsorbThis(BattlePlayerInfo info)
    {
        if (playerExcel is not { } side || deckExcelTable is not { } cards) return;
        if (side.forceAccounLv > 0) info.playerAccountLevel = side.forceAccounLv;
        if (side.forceHP > 0) info.forceMaxLife = side.forceHP;
        if (side.forceMana > 0) info.startingMana = side.forceMana;
        info.canUseActiveSkill = side.canUseActive;
        // The life, mana, account level and skill overrides above apply even without a forced
        // deck.
        if (!side.isUseForceDeck) return;

        // Starting from the player's own character keeps it when the forced cards include no hero.
        var deck = new DeckDBEntity { CharacterCardId = info.playerDeck.CharacterCardId };
        var levels = info.playerCardsLevelTable;
        foreach (var (order, card) in cards)
        {
            if (order == CustomFightDeckExcelEntity.HeroOrder)
            {
                deck.CharacterCardId = card.CardID;
                info.charModelID = CharacterModelExcelManager.Instance.GetDefaultModelExcel(card.CardID).CharModelID;
            }
            else deck.CardsInDeck[order] = new() { index = order, CardId = card.CardID };
            // LevelFor gets the player's own level, or null if the card is not in the table. A
            // null result leaves the table's entry as it is.
            if (card.LevelFor(levels.TryGetValue(card.CardID, out int own) ? own : null) is { } level) levels[card.CardID] = level;
        }
        info.playerDeck = deck;
    }
}
