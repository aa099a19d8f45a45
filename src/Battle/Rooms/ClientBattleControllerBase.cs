using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// A battle that is shown and played on this device. Each kind of battle derives its own class, which says who sits
/// where and what is shown. A <see cref="BattleHost"/> carries it in the scene.
/// </summary>
public abstract partial class ClientBattleControllerBase : BattleController
{
    private static readonly WorldLocal<ClientBattleControllerBase?> mInstance = new();

    /// <summary>The battle that is shown now.</summary>
    public static ClientBattleControllerBase? Instance => mInstance.Value;

    /// <summary>True while a battle other than a demonstration runs.</summary>
    public static bool IsInBattle => Instance is { } battle && battle.GetConnectionType() != EBattleConnectionType.Demo;

    /// <summary>The speed factor of battle animations; 1 outside battles.</summary>
    public static float BattleAnimSpeed => IsInBattle ? GameDefinitions.Instance.BATTLE_ANIM_SPEED : 1;

    private readonly CancellationTokenSource lifetime = new();
    private BattleHost? mHost;
    private bool hasLeft;

    /// <summary>Raised when the battle is destroyed.</summary>
    public event Action? OnDestroyEvent;

    public BattleHost host => mHost != null ? mHost : throw new InvalidOperationException("The battle isn't in a scene yet");

    /// <summary>False once the battle has been taken away.</summary>
    public bool IsInScene => mHost != null;

    /// <summary>Runs until it ends or the battle is taken away; the first step runs inside this call.</summary>
    public Routine StartRoutine(IEnumerator steps) => host.StartRoutine(steps);

    /// <summary>Values, numbers and the players' panels.</summary>
    public virtual bool ShouldShowUI => true;

    public virtual bool USE_TOP_CUT_IN => false;

    public virtual bool IS_PLAYABLE_BATTLE => false;

    public virtual bool IS_TUTORIAL_BATTLE => false;

    /// <summary>Cards are dragged onto the board instead of clicked, as in the first tutorial.</summary>
    public virtual bool CastsByDragging => false;

    /// <summary>The script whose steps the usual input panel explains; <c>null</c> without one, and for a battle with hints of its own.</summary>
    public virtual IScriptedBattle? Script => null;

    /// <summary>One of the tutorial's fights, whose steps let through only the clicks that they point at.</summary>
    public bool IsLesson => campaignController.campaignExcel is { IsTutorial: true };

    /// <summary>What has happened can be looked up during the battle.</summary>
    public virtual bool HasHistory => !IS_TUTORIAL_BATTLE;

    /// <summary>Whether each player has their own colour instead of their side's.</summary>
    public virtual bool IS_MultiPlayerColorMode => dataModel is { players.Count: > 2 };

    /// <summary>The result waits for the server's word.</summary>
    public virtual bool WaitForEventAfterBattle => false;

    /// <summary>Whether the local player is shown on the left, whatever their seat.</summary>
    public virtual bool UseSelfAsLeftSideUI => true;

    /// <summary>A replay or somebody else's battle: nobody plays at this device, and the first seat's team takes the left side.</summary>
    public virtual bool IsSpectated => false;

    /// <summary>The time scale outside slow motion. The viewer of a replay can raise it, and giving up does.</summary>
    public float PlaybackSpeed { get; protected set; } = 1;

    /// <summary>Missions move during the battle, before the server's conclusion tells the final figures.</summary>
    public virtual bool ReportsMissionProgress => false;

    /// <summary>False while the server's events have to wait in the bridge's queue.</summary>
    public virtual bool TakesServerEvents => IS_SYNCING && runtimeModel is { modelState: not EBattleModelState.Init };

    /// <summary>Cancelled when the battle is taken out of the scene.</summary>
    public CancellationToken Lifetime => lifetime.Token;

    public static string OwnKey => ClientDataController.Instance.fromServerData.playerData.playerDBEntity?.PlayerKey ?? "";

    public void SetSpeed(float factor) => Clock.TimeScale = PlaybackSpeed = factor;

    /// <summary>Tells the server what this client has finished showing.</summary>
    public virtual void SendAck(EAckType ackType) { }

    internal void Enter(BattleHost host)
    {
        mHost = host;
        mInstance.Value = this;
    }

    /// <summary>Once in each frame.</summary>
    protected internal virtual void OnFrame()
    {
        if (runtimeModel != null) Step(Clock.RealFrameTime);
    }

    internal void Leave()
    {
        hasLeft = true;
        if (mInstance.Value == this) mInstance.Value = null;
        foreach (var input in playerInputs.Values) input.Leave();
        lifetime.Cancel();
        OnDestroyEvent?.Invoke();
    }
}
