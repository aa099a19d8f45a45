/*
 * Fills a player's data with a ready-made account; check refuses nothing. Apply sets the account
 * figures first, then cards, emojis, missions and wonder skins, and a derived class can override
 * each step. The cards are replaced as a whole, whereas emojis and wonder skins are only added
 * where they are missing.
 */
namespace ZarnGame;

/// <summary>Makes the account that testers begin with: every card at its standard level, every emoji and wonder look.</summary>
public class NewPlayerDataGOP_Standard : GameOPBase
{
    private const int StartELO = 1950;
    private const int StartLevel = 9;

    public override GameOPResultCode check(PlayerData playerData) => GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        InitPlayerData(playerData);
        CreatePlayerCards(playerData);
        CreatePlayerEmoji(playerData);
        CreateMissions(playerData);
        CreateWonderSkins(playerData);
    }

    /// <summary>
    /// Without an account record this step is skipped, while the later ones still run.
    /// </summary>
    protected virtual void InitPlayerData(PlayerData playerData)
    {
        if (playerData.playerDBEntity is not { } player) return;
        player.AccountDiamond = player.AccountMoney = player.AccountExp = player.WinCount = player.TotalPlayCount = 0;
        player.StraightWinIndicator = 0;
        player.ELO = player.HighestELO = StartELO;
        player.AccountLevel = StartLevel;
    }

    /// <summary>
    /// Only cards of the Normal functional type are given. A rarity without a table row gives level
    /// 0, and an id that occurs twice in the table makes ToDictionary throw.
    /// </summary>
    protected virtual void CreatePlayerCards(PlayerData playerData) =>
        playerData.playerCard = BaseCardExcelManager.Instance.GetList()
            .Where(static row => row.functionalType == ECardFunctionalType.Normal)
            .ToDictionary(static row => row.id, row => new CardDBEntity
            {
                CardID = row.id,
                CardLevel = CardRarityExcelManager.Instance.GetDataByRarity(row.rarityType)?.standardLevel ?? 0,
                PlayerKey = KeyOf(playerData),
                IsNew = true,
                UnlockTime = TimeControl.GetNowTime(),
            });

    /// <summary>Creates three starting decks; not part of <c>execute</c>.</summary>
    protected virtual void CreatePlayerDeck(PlayerData playerData) => playerData.playerDeck = new()
    {
        [0] = CreateDeck(playerData, 1011, [8, 6, 38, 21, 26, 44, 2, 8, 6, 38, 21, 26, 44, 2, 12], "Direct"),
        [1] = CreateDeck(playerData, 1111, [6, 10, 9, 13, 12, 15, 11, 6, 10, 9, 13, 12, 15, 11, 0], "Indirect"),
        [2] = CreateDeck(playerData, 1041, [8, 6, 9, 12, 23, 5, 7, 8, 6, 9, 12, 23, 5, 7, 4], "Wonder"),
    };

    /// <summary>
    /// TryAdd leaves emojis that the player already has as they are, so running it again creates no
    /// second record.
    /// </summary>
    protected virtual void CreatePlayerEmoji(PlayerData playerData)
    {
        var emojis = playerData.playerEmoji ??= [];
        foreach (var row in MotionEmojiExcelManager.Instance.GetList())
            emojis.TryAdd(row.emojiID, new EmojiDBEntity { PlayerKey = KeyOf(playerData), EmojiID = row.emojiID, isGet = true });
    }

    protected virtual void CreateMissions(PlayerData playerData) { }

    protected virtual void CreateWonderSkins(PlayerData playerData)
    {
        foreach (var row in WonderSkinExcelManager.Instance.GetList())
        {
            // Default skins get no record, because ChangePlayerWonderSkinGOP selects them by
            // making the other records of the type inactive.
            if (row.wonderType == EWonderType.Empty || row.isDefaultSkin) continue;
            if (!playerData.ownedWonderSkin.TryGetValue(row.wonderType, out var skins)) playerData.ownedWonderSkin[row.wonderType] = skins = [];
            skins.TryAdd(row.id,
                new PlayerOwnedWonderDBEntity { PlayerKey = KeyOf(playerData), wonderSkinID = row.id, unlockedTime = TimeControl.GetNowTime() });
        }
    }

    /// <param name="cards">null takes as many cards as the first account level requires.</param>
    protected static DeckDBEntity CreateDeck(PlayerData playerData, int characterId, List<int>? cards, string name)
    {
        const int FirstCards = 41;
        var deck = new DeckDBEntity { DeckName = name, PlayerKey = KeyOf(playerData), CharacterCardId = characterId };
        var size = PlayerLevelUpExcelManager.Instance.GetDataByLv(1)?.minNumberOfDeck ?? 0;
        // When no cards are given, the ids wrap round below FirstCards: a size of 43 gives 0 to
        // 40, then 0 and 1. Without a row for level 1 the size is 0 and the generated list is
        // empty.
        deck.StoreCardList(cards ?? [.. Enumerable.Range(0, size).Select(static i => i % FirstCards)]);
        return deck;
    }
}
