using System.Diagnostics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Creates the simulator's battles, hands out the learner's ports, and steps the battles within a share of each frame.</summary>
public sealed class MLSimulatorController : FrameSystem
{
    private static readonly TimeSpan ShareOfFrame = TimeSpan.FromMilliseconds(6);

    private readonly List<ML_BattleController> controllers = [];
    private readonly Queue<(ML_BattleController Battle, double SteppedAt)> turns = [];
    private string ip = "";

    public static MLSimulatorController Instance => World.Current.System<MLSimulatorController>();

    public bool isIPSet { get; private set; }

    /// <summary>The port that the next battle gets.</summary>
    public int currentPort { get; private set; }

    public void SetIPAddress(string address, int startPort)
    {
        ip = address;
        currentPort = startPort;
        isIPSet = true;
    }

    public ML_BattleController CreateOneGame(int mlSeats, IReadOnlyList<AIType> types)
    {
        var battle = new ML_BattleController(controllers.Count);
        battle.ML_Init(ip, currentPort, types);
        controllers.Add(battle);
        turns.Enqueue((battle, Clock.GameTime));
        currentPort += mlSeats;
        return battle;
    }

    /// <summary>Battles take turns; one that has to wait for a later frame catches up on the time then.</summary>
    protected override void StepTweens()
    {
        var start = Stopwatch.GetTimestamp();
        for (var left = turns.Count; left > 0 && Stopwatch.GetElapsedTime(start) < ShareOfFrame; left--)
        {
            var (battle, steppedAt) = turns.Dequeue();
            turns.Enqueue((battle, Clock.GameTime));
            battle.Step(Clock.GameTime - steppedAt);
        }
    }

    protected override void Reset() => controllers.ForEach(static battle => battle.LeaveSeats());
}
