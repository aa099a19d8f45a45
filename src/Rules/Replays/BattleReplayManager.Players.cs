/*
 * Fills the player, card and sub rows of a replay record from the battle's setting, data model and
 * past actions. GeneratePlayerInfoRecord writes one row per seat, GeneratePlayerDeckRecord the
 * cards, and GeneratePlayerSubs the surrender and AI details. A seat's number is its position in
 * playerInfoList, and that number links the three kinds of row. GeneratePlayerSubs walks
 * record.players, so GeneratePlayerInfoRecord must run before it.
 */
namespace ZarnGame;

public partial class BattleReplayManager
{
    public static void GeneratePlayerInfoRecord(CompleteBattleReplay record, BattleController controller, bool isEndOfGame)
    {
        // Starting from an empty table lets a second call replace the rows of the first.
        record.players = [];
        foreach (var (index, info) in controller.battleSetting.playerInfoList.Index())
        {
            var row = record.players[index] = new BattleRecordPlayerDBEntity
            {
                index = index,
                playerAccountId = info.playerAccountId,
                playerName = info.playerAccountName,
                unionName = info.unionName,
                portraitID = info.portraitID,
                isAI = info.isAI,
                level = info.playerAccountLevel,
                race = info.belongRace,
                characterCardId = info.playerDeck.CharacterCardId,
                ELO = info.elo,
                highestELO = info.highestELO,
                finalLife = controller.dataModel.getPlayer(index)?.currentLife ?? 0,
                maxLife = info.maxLife,
                lifeRatio = info.lifeRatio,
                forceLife = info.forceMaxLife,
                cardGrothLv = info.calculateCardGrowthLv,
                charCardGrothLv = info.calculateCharCardGrowthLv,
                startingMana = info.startingMana,
                canUseActiveSkill = info.canUseActiveSkill,
                charModelID = info.charModelID,
                bringDiceID = info.bringDiceID,
                wonderSkins = info.wonderSkinTable,
            };
            // For a running battle the result members below keep their defaults. finalLife is
            // already set: the life at this moment, or 0 if the data model has no such player.
            if (!isEndOfGame) continue;
            var log = controller.dataModel.logger;
            row.afterELO = info.afterELO;
            row.totalDamageDealed = log.GetIntLog(ELogType.DamageDealt, index);
            row.totalDamageTaken = log.GetIntLog(ELogType.DamageTaken, index);
            row.totalPointsSpent = log.GetIntLog(ELogType.PointsSpent, index);
            row.totalCardsUsed = log.GetIntLog(ELogType.CardsUsed, index);
            // Length of the whole battle, so each seat gets the same number. Fractions are cut, so
            // 90.9 gives 90, and a finish time before the start gives 0.
            row.totalUsedSeconds = (int)Math.Max(0, (controller.finishTime - controller.startTime).TotalSeconds);
            row.isWin = log.GetBoolLog(ELogType.GameResult, index);
        }
    }

    public static void GeneratePlayerDeckRecord(CompleteBattleReplay record, BattleController controller)
    {
        record.cardDatas = [];
        foreach (var (index, info) in controller.battleSetting.playerInfoList.Index())
        {
            // Maps a card id to its deck slots, as a deck may hold a card more than once: a deck
            // of 7, 9, 7 gives slots 0 and 2 for card 7, hence two rows.
            var positions = info.playerDeck.GetCardsList().Index().ToLookup(static slot => slot.Item.CardId, static slot => slot.Index);
            foreach (var card in info.playerCardsData.Values)
            {
                // The order of the tests matters: the character card gets a single Character row
                // even if it also stands in the deck. A card that fits none of the cases gets no
                // row.
                if (card.CardID == info.playerDeck.CharacterCardId) Add(card, EBattleRecordCardType.Character, 0);
                else if (positions.Contains(card.CardID))
                    foreach (var position in positions[card.CardID]) Add(card, EBattleRecordCardType.Deck, position);
                else if (info.cardMustHaveLevel.Contains(card.CardID) && card.cardExcel is { cardType: ECardType.Normal })
                    Add(card, EBattleRecordCardType.Backup, 0);
            }

            void Add(CardDBEntity card, EBattleRecordCardType type, int position)
            {
                var row = GetCardRecord(card);
                row.recordPlayerIndex = index;
                row.recordType = type;
                row.cardIndex = position;
                record.cardDatas.Add(row);
            }
        }
    }

    public static BattleRecordCardDBEntity GetCardRecord(CardDBEntity card) => new() { cardId = card.CardID, cardLevel = card.CardLevel };

    public static void GeneratePlayerSubs(CompleteBattleReplay record, BattleController controller)
    {
        // The last matching concession decides, so one seat at most is marked as surrendered.
        // Without one, -1 matches no seat, since indexes start at 0.
        var conceder = controller.pastPIAQueue.OfType<ConcedePIAction>()
            .LastOrDefault(static concession => concession.concedeAction != EConcedeAction.CancelConcede)?.concederIndex ?? -1;
        record.playerSubs = [];
        foreach (var (index, row) in record.players)
        {
            // A player row without a setting entry still gets a sub row, built from the fallbacks.
            var info = controller.battleSetting.playerInfoList.ElementAtOrDefault(index);
            var limit = info?.aiCardUsageLimit ?? EAICardUsageLimit.NotUsingCard;
            // GenerateAIThinkTime later picks seats by aiClassName; neither fallback text equals
            // the class name it looks for.
            record.playerSubs[index] = new BattleRecordPlayerSubDBEntity
            {
                playerIndex = index,
                ladderElo = info?.ladderELo ?? -1,
                cardUsageLimit = limit,
                isSurrendered = index == conceder,
                aiClassName = row.isAI
                    ? AI_PersonalityExcelManager.Instance.GetDataByID(info?.AIBehaviorID ?? "")?.DecisionMakerClassName(limit) ?? "AIExcelNotFound"
                    : "NoneAI",
            };
        }
    }
}
