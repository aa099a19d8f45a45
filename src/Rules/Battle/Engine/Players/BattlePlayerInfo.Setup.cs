/*
 * Fills a player's battle entry for people, AI players and local bots. InitPartOne copies account,
 * deck and levels; one of the InitPartTwo methods must follow it, not precede it, because they
 * overwrite values it sets, such as the union name. GetFakeData and GetAIPlayerInfo instead build
 * a whole entry from settings, card lists or the personality table.
 */
namespace ZarnGame;

public partial class BattlePlayerInfo
{
    /// <summary>
    /// GetPlayerData_PlayerKey strips the same text from the ids of AI players, so both must stay
    /// equal.
    /// </summary>
    public const string AIAccountPrefix = "AI_";
    private const int StandardAccountLevel = 9;
    /// <summary>
    /// Goes into the override wrapper, where it takes the place of the growth levels counted from
    /// owned cards.
    /// </summary>
    private const int AIGrowthLevel = 10;

    private static readonly List<int> BotDeck = [201, 202, 203, 211, 212, 213, 223, 224];
    private static readonly List<int> DemoDeck = [0];

    public void InitPartOne(
        PlayerDBEntity player, int race, DeckDBEntity deck, Dictionary<int, int> levelTable, string unionName, string diceModelId,
        string characterModelId, bool useStandardLv)
    {
        playerAccountId = player.PlayerKey;
        playerAccountName = player.AccountName;
        portraitID = player.PortraitID;
        elo = player.ELO;
        highestELO = player.HighestELO;
        playerAccountLevel = player.AccountLevel;
        playerCardsLevelTable = levelTable;
        // Replaces the account level and the level table assigned just above, so it has to run
        // after them.
        if (useStandardLv) UseStandardLevels();
        belongRace = race;
        bringDiceID = diceModelId;
        charModelID = characterModelId;
        this.unionName = unionName;
        // A deck object of its own, so that SetFakeChar doesn't change the character on the
        // caller's deck.
        playerDeck = new DeckDBEntity(deck);
    }

    /// <summary>For fair battles: the account and every card count at their standard levels.</summary>
    public void UseStandardLevels()
    {
        playerAccountLevel = StandardAccountLevel;
        // Builds a new dictionary with the same cards, so the table passed to InitPartOne keeps
        // its levels.
        playerCardsLevelTable = playerCardsLevelTable.Keys.ToDictionary(static id => id, StandardLevel);

        // A card whose rarity has no row counts as level 1.
        static int StandardLevel(int cardId) =>
            CardRarityExcelManager.Instance.GetDataByRarity(BaseCardExcelManager.Instance.GetRarityById(cardId))?.standardLevel ?? 1;
    }

    /// <summary>
    /// A fixedLife of 1 or more replaces the computed life but is still scaled by lifeRatio: 500 at
    /// 80 percent gives 500 * 80 / 100 = 400. Call this before maxLife is first read, because that
    /// value is then kept.
    /// </summary>
    public void InitPartTwo_IsAI(string personalityId, int lifeRatio, int fixedLife, int cardGrowthLv, int characterGrowthLv)
    {
        AIBehaviorID = personalityId;
        isAI = true;
        playerAccountId = AIAccountPrefix + personalityId;
        connectAIType = ConnectAIType.PvAI;
        this.lifeRatio = lifeRatio;
        forceMaxLife = fixedLife;
        unionName = "";
        wrapperForGrowthLv = new() { overrideCardGrowthLv = cardGrowthLv, overrideCharCardGrowthLv = characterGrowthLv };
    }

    public void InitPartTwo_NotAI(string unionName)
    {
        isAI = false;
        this.unionName = unionName;
        lifeRatio = 100;
    }

    /// <param name="skins">null gives every wonder type its default skin.</param>
    public void SetWonderSkin(Dictionary<EWonderType, string>? skins)
    {
        var table = WonderSkinExcelManager.Instance;
        // The given skins are copied, so later changes to the caller's dictionary don't reach this
        // entry.
        wonderSkinTable = skins == null ? table.GetAllWonderType().ToDictionary(static type => type, table.GetDefaultSkinId) : new(skins);
    }

    /// <summary>
    /// Writes into the present deck without going through the playerDeck setter, so call it before
    /// characterCard is first read.
    /// </summary>
    public void SetFakeChar(int characterId) => playerDeck.CharacterCardId = characterId;

    /// <summary>
    /// Keeps the character and replaces the card list; the levels then cover all cards with a
    /// rarity row, not just those in the deck.
    /// </summary>
    public void SetFakeDeckData(List<int> cardIds)
    {
        SetDeck(playerDeck.CharacterCardId, cardIds);
        playerCardsLevelTable = EveryCardAt(static rarity => rarity.minLevel);
    }

    /// <summary>A bot for local battles.</summary>
    public static BattlePlayerInfo GetFakeData(int characterId) => GetFakeData(characterId, BotDeck, EveryCardAt(static rarity => rarity.standardLevel));

    public static BattlePlayerInfo GetFakeData_Demo(int characterId) =>
        GetFakeData(characterId, DemoDeck, EveryCardAt(static rarity => rarity.minLevel));

    /// <param name="levels">The level of each card that the bot owns. Battles play any other card at its lowest level.</param>
    public static BattlePlayerInfo GetFakeData(int characterId, List<int> deck, Dictionary<int, int> levels)
    {
        var settings = GameDefinitions.Instance;
        var info = new BattlePlayerInfo
        {
            startingMana = settings.BATTLE_STARTING_MANA,
            m_maxLife = settings.BATTLE_STARTING_LIFE,
            playerCardsLevelTable = levels,
        };
        info.SetDeck(characterId, deck);
        info.SetWonderSkin(null);
        return info;
    }

    /// <summary>
    /// Changes a copy and assigns it through playerDeck, whose setter drops the parsed cards, so
    /// deckWithCardClass is built anew from the new list.
    /// </summary>
    private void SetDeck(int characterId, List<int> cardIds)
    {
        var deck = new DeckDBEntity(playerDeck) { CharacterCardId = characterId };
        deck.StoreCardList(cardIds);
        playerDeck = deck;
    }

    /// <summary>Skips cards whose rarity has no row, such as skills, because players can't own them.</summary>
    private static Dictionary<int, int> EveryCardAt(Func<CardRarityExcelEntity, int> level)
    {
        var cards = BaseCardExcelManager.Instance.GetList();
        // Counting first costs a second pass over the cards but gives the dictionary its final
        // size, so it needn't grow while filling.
        var levels = new Dictionary<int, int>(cards.Count(static card => RarityOf(card) != null));
        foreach (var card in cards)
            if (RarityOf(card) is { } rarity) levels[card.id] = level(rarity);
        return levels;

        static CardRarityExcelEntity? RarityOf(BaseCardExcelEntity card) => CardRarityExcelManager.Instance.GetDataByRarity(card.rarityType);
    }

    public static BattlePlayerInfoAndAI GetAIPlayerInfo(string personalityKey, bool ignoreExcelLv, EAICardUsageLimit cardUsageLimit)
    {
        // An unknown key throws here, before a deck is built for it.
        var personality = AI_PersonalityExcelManager.Instance.GetDataByID(personalityKey)
            ?? throw new InvalidOperationException($"There is no computer player {personalityKey}");
        var ai = new AIPlayerDataPlusDeck(personalityKey, ignoreExcelLv, personality.NeedShuffleDeck);
        ai.aiData.cardUsageLimit = cardUsageLimit;
        // Both views of the owned cards come from ai.playerOwnCard: the records are stored
        // directly, so they needn't be derived later, and the bare levels fill the table that life
        // and growth use.
        var info = new BattlePlayerInfo
        {
            playerAccountId = "AI",
            startingMana = GameDefinitions.Instance.BATTLE_STARTING_MANA,
            playerDeck = new DeckDBEntity(ai.deck),
            mPlayerCardsData = ai.playerOwnCard,
            playerAccountLevel = personality.AccountLv,
            playerCardsLevelTable = ai.playerOwnCard.ToDictionary(static card => card.Key, static card => card.Value.CardLevel),
            wrapperForGrowthLv = new() { overrideCardGrowthLv = AIGrowthLevel, overrideCharCardGrowthLv = AIGrowthLevel },
            aiCardUsageLimit = cardUsageLimit,
        };
        info.SetWonderSkin(null);
        return new BattlePlayerInfoAndAI(info, ai.aiData);
    }
}
