/*
 * Each replay is played again in a BattleControllerForCreateMLData, whose StateActionPair list is
 * the result. The pairs are then written out as numbered text blocks, and SaveFile puts each
 * battle into a file named by its key. A battle that fails travels on as null, becomes an empty
 * text and is filtered out, so one bad replay doesn't end the batch.
 */
namespace ZarnGame.Client;

/// <summary>Turns replays into training examples: a text file of positions and decisions for each battle.</summary>
public static class ML_StateActionPairProducer
{
    public const string LOAD_PATH = "MapData/";

    /// <summary>The text of each battle by its key. Battles that fail or hold no decision are left out.</summary>
    public static List<(int Key, string Text)> GetStateActionResultStringDic(List<CompleteBattleReplay> replays, Action<string>? log = null) =>
    [
        .. replays.Select(replay => (replay.recordBase.key, Text: GetStringFromSingleResult(GetMLResultOfSingleGame(replay, log))))
            .Where(static battle => battle.Text != ""),
    ];

    /// <returns><c>null</c> if the replay is missing or doesn't fit the rules.</returns>
    public static List<(ML_State State, ML_Action Action)>? GetMLResultOfSingleGame(CompleteBattleReplay? replay, Action<string>? log = null)
    {
        if (replay is null) return null;
        log?.Invoke($"{replay.recordBase.key}");
        try
        {
            var setting = replay.getFullBattleSetting();
            setting.initAsClient();
            // A broken step is thrown on to the catch below, so a replay that stops fitting the
            // rules gives no examples at all, not even those before the break.
            var controller = new BattleControllerForCreateMLData { Log = log, OnBrokenStep = static (_, fault) => throw fault };
            controller.SetData(setting);
            // Each seat index gets a plain executor of its own; the moves come from the recorded
            // list that is set after the start.
            controller.SetInputs(setting.playerInfoList.Index().ToDictionary(static seat => seat.Index, static _ => new BattleInputExecutorBase()));
            controller.Init();
            controller.StartGame();
            controller.SetPIAList(replay.GetPIAList());
            controller.KeepDequeueFunction();
            return controller.StateActionPair;
        }
        catch (Exception fault)
        {
            // Any exception ends here, and the log is the only place where its cause can be seen.
            log?.Invoke($"[Producer ERROR] Wrong Replay:{replay.recordBase.key}");
            log?.Invoke($"[Producer ERROR] Exception type = {fault.GetType().Name}");
            log?.Invoke($"[Producer ERROR] Exception Message = {fault.Message}");
            return null;
        }
    }

    /// <summary>
    /// Null and an empty list both give "", which the caller takes as the sign to leave the battle
    /// out. Numbering starts at 0 for each battle.
    /// </summary>
    public static string GetStringFromSingleResult(List<(ML_State State, ML_Action Action)>? pairs) => string.Concat((pairs ?? []).Select(static (pair, i) =>
        $"State-{i}:\r\n{pair.State.GetMLEncodeString()}\r\n{new string('-', 23)}\r\nAction-{i}:\r\n{pair.Action}\r\n{new string('=', 23)}\r\n"));

    public static void SaveFile(List<(int Key, string Text)>? battles, string folder = LOAD_PATH)
    {
        // Does nothing if the folder exists. A file with the same key is overwritten, so of two
        // battles with one key the later stays.
        Directory.CreateDirectory(folder);
        foreach (var (key, text) in battles ?? []) File.WriteAllText(Path.Combine(folder, $"RP_{key}.txt"), text + Environment.NewLine);
    }
}
