/*
 * Lets the user fix the learner's address, pick two seat kinds and start a number of battles, and
 * then shows how they go. Function_LockIP hands the address and first port to the simulator, and
 * OnClick_CreateGame starts the CreateGames routine, which subscribes to the events of each battle
 * it makes. Those events fill one row per battle id through GetObject and add up the results. A
 * battle restarts under the same id, so its row is reused and the totals count games, not battles.
 */
using System.Net;
using Engine;

namespace ZarnGame.Client;

/// <summary>The training simulator's screen: the learner's address, the kinds of both seats, and a row for each battle.</summary>
public sealed class ML_Entry : Component
{
    private const float ALERT_RATIO = 1.5f;
    private const float AlertSeconds = 2.5f;

    [Part] private CanvasGroup canvasAlert = null!;
    [Part] private Text txtAlert = null!;
    [Part] private ButtonAnimationComponent btnIPLock = null!;
    [Part] private InputField inpIP = null!;
    [Part] private InputField inpPort = null!;
    [Part] private Text txtCurrentPort = null!;
    [Part] private InputField inpGameCount = null!;
    [Part] private List<Dropdown> aiTypeDropdowns = [];
    [Part] private ML_SingleControllerData rowPattern = null!;
    [Part] private SceneObject noBattles = null!;
    [Part] private Text inpRecord_AIFirst = null!;
    [Part] private Text inpRecord_AISecond = null!;

    [NotCopied] private readonly Dictionary<int, ML_SingleControllerData> objectTable = [];
    /// <summary>
    /// Indexed by winnerRace, which matches the order of the dropdowns because ML_Init gives each
    /// player its list position as race.
    /// </summary>
    [NotCopied] private readonly int[] winsBySeat = new int[2];
    [NotCopied] private int finishedGames;
    [NotCopied] private float timeAlert;

    private static MLSimulatorController Simulator => MLSimulatorController.Instance;

    protected override void OnCreated()
    {
        inpIP.Value = GameDefinitions.Instance.ML_LEARNER_ADDRESS;
        inpPort.Value = $"{ML_Minion_AIDecisionMaker.FIRST_ADDRESS_PORT}";
        foreach (var dropdown in aiTypeDropdowns) dropdown.SetOptions(Enum.GetNames<AIType>());
    }

    protected override void OnFrame()
    {
        if (timeAlert <= 0) return;
        timeAlert -= Clock.FrameTime;
        // A new alert starts at 2.5 seconds, and 2.5 / 1.5 is clamped to 1, so the text stays
        // opaque for one second and fades over the last 1.5.
        canvasAlert.Alpha = Math.Clamp(timeAlert / ALERT_RATIO, 0, 1);
    }

    public void OnClick_LockIP() => Function_LockIP();

    public void OnClick_CreateGame()
    {
        // The first click locks the address itself if that is still to be done. A failed lock has
        // already shown its own alert, so the click just ends.
        if (!Simulator.isIPSet && !Function_LockIP()) return;
        if (!int.TryParse(inpGameCount.Value, out int count)) SHOW_ALERT("Error:Game Count has error");
        else if (count < 1) SHOW_ALERT("Error:Game Count must > 0");
        else StartRoutine(CreateGames(count, [.. aiTypeDropdowns.Select(static dropdown => Enum.Parse<AIType>(dropdown.Selected))]));
    }

    /// <summary>Removes the rows of finished battles. The battles start again, and their rows return at their next turn end.</summary>
    public void OnClick_ClearFinishGames()
    {
        // The list settles the selection before the loop takes rows out of objectTable, and
        // supplies the count for the alert.
        var finished = objectTable.Values.Where(static row => row.controller.dataModel.modelState == EBattleModelState.Finish).ToList();
        SHOW_ALERT($"Clear {finished.Count} games");
        foreach (var row in finished)
        {
            objectTable.Remove(row.controller.ML_GameID);
            Destroy(row.Object);
        }
    }

    public void OnRecieve_BattleMessage_Turn(ML_BattleController battle) => GetObject(battle.ML_GameID).SetData(battle);

    public void OnRecieve_BattleMessage_EndGame(GameOverDA da, ML_BattleController battle)
    {
        GetObject(battle.ML_GameID).SetData(battle, da);
        finishedGames++;
        // A negative winnerRace counts as a finished game without a win, so the two win counts may
        // add up to less than finishedGames.
        if (da.winnerRace >= 0) winsBySeat[da.winnerRace]++;
        inpRecord_AIFirst.Content = $"{winsBySeat[0]} / {finishedGames}";
        inpRecord_AISecond.Content = $"{winsBySeat[1]} / {finishedGames}";
    }

    /// <summary>One battle a frame, so that the window stays responsive however many are asked for.</summary>
    private System.Collections.IEnumerator CreateGames(int count, List<AIType> types)
    {
        foreach (var type in types) Log.Info($"AI type = {type}");
        noBattles.Active = false;
        for (var made = 0; made < count; made++)
        {
            var learners = types.Count(static type => type == AIType.ML);
            // A battle reserves one port per ML seat, counted from currentPort. With two ML seats,
            // 65534 passes because the last port is 65535, while 65535 would need 65536 and ends
            // the routine; battles made before that keep running.
            if (Simulator.currentPort + learners - 1 > ushort.MaxValue)
            {
                SHOW_ALERT("PORT ERROR");
                yield break;
            }
            var battle = Simulator.CreateOneGame(learners, types);
            battle.TurnEnded += OnRecieve_BattleMessage_Turn;
            battle.GameEnded += OnRecieve_BattleMessage_EndGame;
            // Creates the row at once, without waiting for the first turn to end.
            OnRecieve_BattleMessage_Turn(battle);
            ShowCurrentPort();
            yield return null;
        }
    }

    private bool Function_LockIP()
    {
        if (!IPAddress.TryParse(inpIP.Value.Trim(), out _)) SHOW_ALERT("IP ERROR");
        else if (!ushort.TryParse(inpPort.Value, out ushort port)) SHOW_ALERT("PORT ERROR");
        else
        {
            Simulator.SetIPAddress(inpIP.Value, port);
            inpIP.Interactable = inpPort.Interactable = false;
            btnIPLock.SetInteractable(null, interactable: false, showInteractable: false);
            ShowCurrentPort();
        }
        // True once an attempt has succeeded. Success also disables both inputs and the button, so
        // the address stays fixed on this screen from then on.
        return Simulator.isIPSet;
    }

    private void ShowCurrentPort() => txtCurrentPort.Content = $"Current Port: {Simulator.currentPort}";

    private ML_SingleControllerData GetObject(int id)
    {
        if (objectTable.TryGetValue(id, out var row)) return row;
        // The copy joins the pattern under the same parent and is then activated. An id whose row
        // was cleared gets a new one here in the same way.
        row = objectTable[id] = SceneObject.Instantiate(rowPattern, rowPattern.Transform.Parent);
        row.Object.Active = true;
        return row;
    }

    private void SHOW_ALERT(string text)
    {
        timeAlert = AlertSeconds;
        txtAlert.Content = text;
        Log.Info($"ALERT = {text}");
    }
}
