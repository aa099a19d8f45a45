using System.Diagnostics;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Runs the start-up and the re-check, each of which ends with exactly one outcome. Its fields belong to the main thread: workers get their
/// input as arguments and return their result, and a step looks at its run's token before it stores or reports anything.
/// </summary>
public partial class ZarnGameInit : MonoSingleton<ZarnGameInit>
{
    public bool isInit;
    public EZarnInitStatus status;
    public EZarnInitOutputCode finalOutputCode = EZarnInitOutputCode.Done;
    public ZarnGameInitData data = new();

    private readonly ZarnGameInitStateController _stateController = new();
    private Action<EZarnInitOutputCode>? outputDelegate;
    private CancellationTokenSource? _cts;

    /// <summary>The tables, texts and maps that ship with the program.</summary>
    private TableSet packaged = new();

    /// <summary>Only the first call counts. The context must hold the packaged tables.</summary>
    public void Init()
    {
        if (isInit) return;
        isInit = true;
        packaged = GameContext.Current.Tables;
        Config.CLOUD_SHARE_STORAGE_PATH = new Uri(Storage.Address, $"{Config.StorageRoot}{Config.SharedFolder}/").AbsoluteUri;
        OperationClient.InitializeAsync();
    }

    /// <summary>Starts a start-up. A run that is under way is cancelled, and its receiver is never called.</summary>
    public void RunAllInitFunctions(Action<EZarnInitOutputCode>? output)
    {
        data.RefreshServerData();
        serverStatus = nameof(EServerStatus.NoData);
        finalOutputCode = EZarnInitOutputCode.NotExecute;
        outputDelegate = output;
        ExecuteInit().Forget();
    }

    /// <summary>Asks whether version, server status, tables and maps are still what the start-up found. It replaces a run that is under way.</summary>
    public void RunRecheckFunctions(Action<EZarnInitOutputCode>? output)
    {
        finalOutputCode = EZarnInitOutputCode.NotExecute;
        outputDelegate = output;
        ExecuteRecheck().Forget();
    }

    public Task ExecuteInit() => Execute(InitFlow);

    public Task ExecuteRecheck() => Execute(RecheckFlow);

    public void CancelInit()
    {
        var running = _cts;
        _cts = null;
        running?.Cancel();
    }

    /// <summary>Only the first report of a run reaches its receiver.</summary>
    public void FinishAllRun(EZarnInitOutputCode outputCode, EZarnInitStatus nextState = EZarnInitStatus.Finish)
    {
        ProcessToNextState(nextState);
        finalOutputCode = outputCode;
        // Cleared first, because the receiver may start the next run.
        var receiver = outputDelegate;
        outputDelegate = null;
        receiver?.Invoke(outputCode);
    }

    public void ProcessToNextState(EZarnInitStatus nextState)
    {
        Log.Info($"ProcessToNextState:{nextState}");
        status = nextState;
    }

    protected override void OnDestroyed()
    {
        CancelInit();
        StopBaking();
        base.OnDestroyed();
    }

    private async Task Execute(ZarnGameInitState root)
    {
        CancelInit();
        var token = (_cts = new CancellationTokenSource()).Token;
        var watch = Stopwatch.StartNew();
        try
        {
            await _stateController.Execute([root], token);
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            // The step that cancelled the run has reported.
        }
        catch (Exception fault)
        {
            Log.Error("A start-up step failed", fault);
            Fail(EZarnInitOutputCode.LocalDataError, token);
        }
        Log.Info($"[ZarnGameInit.ExecuteInit] {watch.ElapsedMilliseconds}");
    }

    /// <summary>Ends the token's run with this outcome, unless it has ended already.</summary>
    private void Fail(EZarnInitOutputCode outputCode, CancellationToken token)
    {
        if (token.IsCancellationRequested) return;
        Log.Warning($"The start-up ends with {outputCode}");
        CancelInit();
        FinishAllRun(outputCode);
    }

    /// <summary>Runs the work on the thread pool. If the run is cancelled meanwhile, the calling step ends here.</summary>
    private static async Task<T> OnWorker<T>(Func<T> work, CancellationToken token)
    {
        var result = await Worker.Run(work, token);
        token.ThrowIfCancellationRequested();
        return result;
    }
}
