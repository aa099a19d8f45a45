namespace ZarnGame;

// Values that follow from deck, levels and tables, each computed on first use and kept.
public partial class BattlePlayerInfo
{
    private const float NoGrowthLimit = 10000;

    private int calculateLife = -1;
    private int m_deckProvidedLive = -1;
    private int m_calculateCardGrowthLv = -1;
    private int m_calculateCharCardGrowthLv = -1;

    public int maxLife
    {
        get
        {
            if (calculateLife >= 1) return calculateLife;
            return calculateLife = forceMaxLife >= 1
                ? forceMaxLife * lifeRatio / 100
                : (int)((CardLife(playerDeck.CharacterCardId) + DeckLife()) * ((CardAndCharGrowthRatio + lifeRatio) / 100));
        }
    }

    /// <summary>The part of the life that the deck's cards give.</summary>
    public int deckProvidedLife
    {
        get
        {
            if (forceMaxLife >= 1) return 0;
            if (m_deckProvidedLive < 1) m_deckProvidedLive = DeckLife();
            return m_deckProvidedLive;
        }
    }

    private int DeckLife() => playerDeck.CardsInDeck.Values.Sum(card => CardLife(card.CardId));

    private int CardLife(int cardId) => CardLifeGetter.GetSingleCardLife(cardId, playerCardsLevelTable.GetValueOrDefault(cardId, -1));

    /// <summary>What the levels of all owned cards add to life and attack, in percent.</summary>
    public float CardAndCharGrowthRatio
    {
        get
        {
            var cards = CardGrowthValueExcelManager.Instance.GetCumulatedIncValue(calculateCardGrowthLv);
            var characters = CharCardGrowthValueExcelManager.Instance.GetCumulatedIncValue(calculateCharCardGrowthLv);
            var limit = GrowthLimitForArenaExcelManager.Instance.GetDataByID(thisBattleArenaLv)?.LimitValue ?? NoGrowthLimit;
            return Math.Min(((cards / 100 + 1) * (characters / 100 + 1) - 1) * 100, limit);
        }
    }

    public int calculateCardGrowthLv => GrowthLevel(ref m_calculateCardGrowthLv, wrapperForGrowthLv?.overrideCardGrowthLv);

    public int calculateCharCardGrowthLv => GrowthLevel(ref m_calculateCharCardGrowthLv, wrapperForGrowthLv?.overrideCharCardGrowthLv);

    private int GrowthLevel(ref int known, int? fixedLevel)
    {
        if (fixedLevel is { } level) known = level;
        else if (known < 0) CalculateCardAndCharCardGrowthLv();
        return known;
    }

    public PlayerLevelUpExcelEntity? playerLevelExcel => PlayerLevelUpExcelManager.Instance.GetDataByLv(playerAccountLevel);

    /// <summary>The base attack in percent.</summary>
    public float getAttackRatio() =>
        characterCard!.charCardLevel!.AttackIncRatio + playerLevelExcel!.AttackIncRatio + CardAndCharGrowthRatio;

    /// <summary>Counts the levels above each rarity's lowest. Both values stay unset if the player owns no normal card.</summary>
    public void CalculateCardAndCharCardGrowthLv()
    {
        int cards = 0, characters = 0;
        foreach (var (cardId, level) in playerCardsLevelTable)
        {
            if (BaseCardExcelManager.Instance.GetDataByID(cardId) is not { functionalType: ECardFunctionalType.Normal } row) continue;
            // Cards of a rarity without a row don't grow.
            if (CardRarityExcelManager.Instance.GetDataByRarity(row.rarityType) is not { } rarity) continue;
            var excess = Math.Max(0, level - rarity.minLevel);
            if (row.cardType == ECardType.Normal) cards += excess;
            else if (row.cardType == ECardType.Character) characters += excess;
            m_calculateCardGrowthLv = cards;
            m_calculateCharCardGrowthLv = characters;
        }
    }
}
