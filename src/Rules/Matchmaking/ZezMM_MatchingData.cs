namespace MatchMaking;

/// <summary>One participant in the match-making queue: a player, or an opponent made from a personality row. It is never sent.</summary>
public class ZezMM_MatchingData
{
    public EGameMode gameMode = EGameMode.Normal;

    /// <summary>The participant as they enter the battle.</summary>
    public BattlePlayerInfo playerInfo = new();

    public string version = "";
    public DateTime startWaitngTime = TimeControl.GetNowTime();

    /// <summary>Seconds after <see cref="startWaitngTime"/> before the entry may be matched.</summary>
    public float waitOffsetTime;

    public float straightWinIndicator;
    public int totalPlaycount;
    public List<string>? otherParams;
    public IntervalPaymentManager? intervalManager;
    public bool isUsingHomeLand;
    public PlayerHomeLand? playerHomeLand;

    /// <summary>Recent opponents, whom the player shouldn't meet again yet.</summary>
    public List<string>? blockPlayerList;

    /// <summary>-1 outside a friend fight.</summary>
    public int friendRoomId = -1;

    public int eloValue;

    // The ratings accepted now, and at the end of the search.
    public int currentMinELO;
    public int currentMaxELO;
    public int absoluteMinELO;
    public int absoluteMaxELO = 10000;

    /// <summary>Seconds of waiting after which the computer takes the free seats.</summary>
    public float mmToAITime;

    public bool hasMatched;
    public KnockoutFightDBEntity? KnockOutFightData;

    public ZezMM_MatchingData() { }

    /// <param name="inputData">Must carry the player's records.</param>
    /// <exception cref="KeyNotFoundException">The player has no such deck.</exception>
    public ZezMM_MatchingData(ZezMM_PlayerInputData inputData)
    {
        var records = inputData.playerData!;
        var player = records.playerDBEntity!;
        var deck = records.playerDeck?.GetValueOrDefault(inputData.usingDeckKey)
            ?? throw new KeyNotFoundException($"Cannot Find Deck with key ={inputData.usingDeckKey}");

        playerInfo.InitPartOne(
            player, race: 0, deck, records.playerCard?.ToDictionary(static card => card.Key, static card => card.Value.CardLevel) ?? [],
            records.playerUnion?.unionDB?.Name ?? "", records.GetNowActiveDiceModelID(), records.GetNowActiveCharSkinID(deck.CharacterCardId),
            useStandardLv: false);
        playerInfo.startingMana = GameDefinitions.Instance.BATTLE_STARTING_MANA;
        playerInfo.afterELO = playerInfo.ladderELo = player.ELO;
        playerInfo.aiCardUsageLimit = player.AICardUsageLimit;
        playerInfo.SetWonderSkin(records.GetWonderSkinInUse());

        gameMode = inputData.gameMode;
        version = player.lastGameVersion;
        straightWinIndicator = player.StraightWinIndicator;
        totalPlaycount = player.TotalPlayCount;
        intervalManager = records.intervalPaymentManager;
        blockPlayerList = records.GetBlockPlayerList(gameMode);
        isUsingHomeLand = records.playerSetting?.IsUsingHomeLandMap ?? false;
        playerHomeLand = isUsingHomeLand ? records.GetPlayerHomeLand() : null;
    }

    /// <summary>An opponent from the personality table, with its own deck and the player's limit on card use.</summary>
    public ZezMM_MatchingData(AI_PersonalityExcelEntity ai, ZezMM_MatchingData playerMMData, EArenaType arenaType)
        : this(ai, new AIPlayerDataPlusDeck(ai.personalityID, ignoreExcelLv: false, ai.NeedShuffleDeck), playerMMData, arenaType) =>
        playerInfo.aiCardUsageLimit = playerMMData.playerInfo.aiCardUsageLimit;

    /// <summary>An opponent whose deck the <see cref="AIDispatcher"/> made.</summary>
    public ZezMM_MatchingData(
        AI_PersonalityExcelEntity ai, AIPlayerDataPlusDeck aIPlayerDataPlusDeck, ZezMM_MatchingData playerMMData, EArenaType arenaType)
    {
        gameMode = playerMMData.gameMode;
        version = playerMMData.version;
        AINameGenerator.Instance.Init(Localizer.LanguageName);
        playerInfo = new BattlePlayerInfo
        {
            playerAccountId = BattlePlayerInfo.AIAccountPrefix + ai.personalityID,
            playerAccountName = AINameGenerator.Instance.GetRandomName(),
            portraitID = aIPlayerDataPlusDeck.deck.CharacterCardId,
            startingMana = GameDefinitions.Instance.BATTLE_STARTING_MANA,
            playerDeck = new DeckDBEntity(aIPlayerDataPlusDeck.deck),
            elo = ai.AI_ELO,
            afterELO = ai.AI_ELO,
            highestELO = ai.AI_ELO,
            ladderELo = ai.AI_ELO,
            playerAccountLevel = ai.AccountLv,
            isAI = true,
            AIBehaviorID = ai.personalityID,
            lifeRatio = (int)ai.lifeRatio,
            forceMaxLife = ai.forceLife,
            playerCardsLevelTable = aIPlayerDataPlusDeck.playerOwnCard.ToDictionary(static card => card.Key, static card => card.Value.CardLevel),
        };
        playerInfo.SetWonderSkin(null);
    }

    public bool IsAvalibleAtTime(DateTime nowTime) => nowTime >= startWaitngTime.AddSeconds(waitOffsetTime);

    public override string ToString() =>
        $"gameMode={gameMode},player={playerInfo.playerAccountId},start={startWaitngTime}\n" +
        $"other=[{string.Join(',', otherParams ?? [])}]\n" +
        $"elo={eloValue},cur=[{currentMinELO}-{currentMaxELO}],abs=[{absoluteMinELO}-{absoluteMaxELO}],time={mmToAITime}";
}
