/*
 * Gathers a battle's state into a CompleteBattleReplay in three widening steps.
 * CreatePartialBattleRecord makes the header, players and cards, CreatePlayableRecord adds results
 * and input actions, and CreateBattleRecordGroup adds the members that are not serialised. Each
 * step calls the narrower one first and passes on its null. The Generate methods share nothing but
 * the record and the controller, and each replaces its own part of the record.
 */
namespace ZarnGame;

/// <summary>Builds the replay record of a battle from its controller. Row keys stay 0: the store assigns them.</summary>
public partial class BattleReplayManager
{
    protected BattleReplayManager() { }

    /// <returns><c>null</c> if the battle hasn't started.</returns>
    public static CompleteBattleReplay? CreateBattleRecordGroup(BattleController? controller)
    {
        // A record comes back only for a controller that isn't null, which is what the
        // null-forgiving marks below rely on.
        if (CreatePlayableRecord(controller) is not { } record) return null;
        GeneratePlayerSubs(record, controller!);
        GenerateDAList(record, controller!);
        // Must follow GeneratePlayerSubs: with playerSubs still empty, no seat would be picked and
        // the table would stay empty.
        GenerateAIThinkTime(record, controller!);
        return record;
    }

    /// <summary>The members that are serialised, which are all that playback needs.</summary>
    public static CompleteBattleReplay? CreatePlayableRecord(BattleController? controller)
    {
        if (CreatePartialBattleRecord(controller) is not { } record) return null;
        // The partial record already has player rows, but without results. This call builds them
        // anew with the results; the card rows stay as they are.
        GeneratePlayerInfoRecord(record, controller!, isEndOfGame: true);
        GeneratePIAList(record, controller!);
        return record;
    }

    /// <summary>Header, players and cards of a battle that is still running.</summary>
    public static CompleteBattleReplay? CreatePartialBattleRecord(BattleController? controller)
    {
        // Both the setting and the data model are read below, so a controller that lacks either
        // gives no record.
        if (controller?.battleSetting == null || controller.dataModel == null) return null;
        var record = new CompleteBattleReplay();
        GenerateBattleRecord(record, controller);
        GeneratePlayerInfoRecord(record, controller, isEndOfGame: false);
        GeneratePlayerDeckRecord(record, controller);
        return record;
    }

    /// <summary>
    /// Rebuilds the players, with results, and the cards of an existing record. Header and action
    /// lists are left alone.
    /// </summary>
    public static void GeneratePlayerAndDeckRecord(CompleteBattleReplay record, BattleController controller)
    {
        GeneratePlayerInfoRecord(record, controller, isEndOfGame: true);
        GeneratePlayerDeckRecord(record, controller);
    }

    public static void GenerateBattleRecord(CompleteBattleReplay record, BattleController controller)
    {
        var setting = controller.battleSetting;
        // endGameTurn is the turn count at the time of the call, so for a running battle it is the
        // current turn. The start rule is stored as JSON text, which getFullBattleSetting reads
        // back.
        record.recordBase = new BattleRecordDBEntity
        {
            version = setting.gameVersion,
            mapId = setting.overrideMapID,
            mapName = setting.MapName,
            mapSeed = setting.mapSeed,
            arenaLv = setting.arenaLevel,
            arenaType = setting.arenaType,
            gameMode = setting.gameMode,
            campaignID = setting.targetCampaignId,
            roomId = controller.getRoomId(),
            startTime = controller.startTime,
            endGameTurn = controller.dataModel.turnCount,
            battleStartRule = setting.startRule.ToJsonString(),
        };
    }

    public static void GeneratePIAList(CompleteBattleReplay record, BattleController controller)
    {
        record.piaList = [];
        // The filter runs before the numbering, so indexes have no gaps: of three actions with the
        // second not recorded, the others get 0 and 1. Count is read before the row goes in, which
        // makes it the next free index, used both as key and in the row.
        foreach (var row in controller.pastPIAQueue.Where(static action => action.ShouldRecordInReplay).Select(static action => action.getRecord()))
            record.piaList.Add(row.index = record.piaList.Count, row);
    }

    public static void GenerateDAList(CompleteBattleReplay record, BattleController controller)
    {
        record.daList = [];
        // Numbered from 0 like the input actions, but without a filter: each past action gets a
        // row.
        foreach (var row in controller.dataModel.pastDAQueue.Select(static action => action.GetRecordForDB()))
            record.daList.Add(row.index = record.daList.Count, row);
    }

    /// <summary>For the players whom the look-ahead played. Reads <see cref="CompleteBattleReplay.playerSubs"/>.</summary>
    public static void GenerateAIThinkTime(CompleteBattleReplay record, BattleController controller)
    {
        record.aiThinkTime = [];
        // Matches the full type name, with namespace, against the text that GeneratePlayerSubs
        // stored. The seat test applies to all three action types, as the "or" chain belongs to
        // the "is" pattern. A picked seat with no such action gets an empty list; other seats get
        // no entry.
        foreach (var (index, player) in record.playerSubs.Where(static sub => sub.Value.aiClassName == typeof(AIDecisionMakerMiniMaxTree).FullName))
            record.aiThinkTime[index] =
            [
                .. from action in controller.pastPIAQueue
                   where action.playerIndex == index && action is UseCardPIAction or UseActiveSkillPIAction or RollDicePIAction
                   select new BattleRecordAIThinkTimeDBEntity
                   {
                       aiClassName = player.aiClassName,
                       turn = action.turn,
                       thinkSeconds = action.aiThinkSeconds,
                       maxDepth = action.maxDepth,
                       startThinkTime = action.aiStartThinkSeconds,
                   },
            ];
    }
}
