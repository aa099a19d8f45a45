/*
 * Reads a stored record back into the objects that playback and lists use. For playback,
 * getFullBattleSetting rebuilds the setting with its players through MakePlayerInfo, and
 * GetPIAList rebuilds the input actions to run on it. For lists, GetSimpleReplay makes a lighter
 * entry without the actions. None of the methods changes the record's own tables.
 */
namespace ZarnGame;

// Turns a record back into a battle.
public partial class CompleteBattleReplay
{
    /// <summary>
    /// A battle in which no input was recorded counts as invalid too, as there is nothing to play.
    /// </summary>
    public bool IsValid() => players.Count > 0 && cardDatas.Count > 0 && piaList.Count > 0;

    /// <returns>-1 if nobody won.</returns>
    public int GetWinnerRace() => players.Values.LastOrDefault(static player => player.isWin)?.race ?? -1;

    /// <summary>A list entry with a copy of the header. Players and cards are shared with this record.</summary>
    public SimpleBattleReplay GetSimpleReplay() => new() { recordBase = recordBase.Clone(), players = players, cards = cardDatas };

    /// <exception cref="PIAExecuteException">A row names no input action: the record is damaged or of another version.</exception>
    public List<PlayerInputActionBase> GetPIAList() =>
    [
        .. piaList.Values.Select(static row =>
        {
            // One unknown name ends the whole conversion instead of leaving a gap in the sequence.
            // piaList is sorted by key, so the actions come out in the order in which
            // GeneratePIAList numbered them.
            var action = PIAObjectCreator.getObjectInstance(row.className) ?? throw new PIAExecuteException(null, $"Unknown class {row.className}");
            action.AbsorbRecord(row);
            return action;
        }),
    ];

    /// <summary>The setting for playback. A player without card rows is left out.</summary>
    public BattleSetting getFullBattleSetting()
    {
        // Groups the card rows by seat number, the same number that keys the players table.
        var cards = cardDatas.ToLookup(static card => card.recordPlayerIndex);
        var setting = new BattleSetting
        {
            overrideMapID = recordBase.mapId,
            roomId = recordBase.roomId,
            gameMode = recordBase.gameMode,
            targetCampaignId = recordBase.campaignID,
            gameVersion = recordBase.version,
            mapSeed = recordBase.mapSeed,
            arenaType = recordBase.arenaType,
            playerInfoList = [.. players.Where(player => cards.Contains(player.Key)).Select(player => MakePlayerInfo(player.Value, [.. cards[player.Key]]))],
        };
        // The stored JSON is loaded into the start rule that the new setting already holds, so the
        // setting has to exist first.
        setting.startRule.DeserialzeWithString(recordBase.battleStartRule);
        return setting;
    }

    private BattlePlayerInfo MakePlayerInfo(BattleRecordPlayerDBEntity row, List<BattleRecordCardDBEntity> cards)
    {
        // 0 if the player has no Character row.
        var character = cards.FindLast(static card => card.recordType == EBattleRecordCardType.Character)?.cardId ?? 0;
        // Supplies a filled-in object to start from; the stored values then overwrite the members
        // that the record knows.
        var info = BattlePlayerInfo.GetFakeData(character);
        info.playerDeck = BattleRecordCardDBEntity.MakeDeck(character, cards);
        info.playerCardsLevelTable = [];
        // Assigning by key accepts repeats: a card in two deck slots has two rows, and Add would
        // throw on the second.
        foreach (var card in cards) info.playerCardsLevelTable[card.cardId] = card.cardLevel;
        info.playerAccountId = row.playerAccountId;
        info.playerAccountName = row.playerName;
        info.playerAccountLevel = row.level;
        info.unionName = row.unionName;
        info.portraitID = row.portraitID;
        info.belongRace = row.race;
        info.elo = row.ELO;
        info.highestELO = row.highestELO;
        info.lifeRatio = row.lifeRatio;
        info.isAI = row.isAI;
        info.forceMaxLife = row.forceLife;
        // Recording stored the growth levels already calculated, so they go in as overrides.
        info.wrapperForGrowthLv = new() { overrideCardGrowthLv = row.cardGrothLv, overrideCharCardGrowthLv = row.charCardGrothLv };
        // The arena level comes from the header, so it is the same for each player.
        info.thisBattleArenaLv = recordBase.arenaLv;
        info.startingMana = row.startingMana;
        info.canUseActiveSkill = row.canUseActiveSkill;
        info.charModelID = row.charModelID;
        info.bringDiceID = row.bringDiceID;
        // With no stored skins, the info keeps what GetFakeData gave it.
        if (row.wonderSkins.Count > 0) info.SetWonderSkin(row.wonderSkins);
        return info;
    }
}
