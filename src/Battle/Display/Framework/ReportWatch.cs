using Engine;

namespace ZarnGame.Battle;

/// <summary>Keeps a battle going when a handler never reports its action.</summary>
public sealed class ReportWatch : Component
{
    /// <summary>Seconds without any report after which the newest open handler counts as stuck.</summary>
    public const float Patience = 30;

    [NotCopied] private readonly List<(IDAHandlerBase Handler, DisplayActionBase Action, Action Report)> open = [];
    [NotCopied] private float silence;

    public static ReportWatch Of(ClientBattleControllerBase controller) => DisplayerHandler.GetOrAdd<ReportWatch>(controller.host.Object);

    /// <param name="report">Reports the action in the handler's place.</param>
    public void Add(IDAHandlerBase handler, DisplayActionBase action, Action report)
    {
        if (open.Count == 0) silence = 0;
        open.Add((handler, action, report));
    }

    public void Remove(IDAHandlerBase handler)
    {
        open.RemoveAll(entry => entry.Handler == handler);
        silence = 0;
    }

    protected override void OnFrame()
    {
        if (open.Count == 0 || DisplayerHandler.Instance.isAnimPause) return;
        silence += Clock.RealFrameTime;
        if (silence < Patience) return;

        // Older handlers are waiting for this one as their sub-action.
        var (handler, action, report) = open[^1];
        Log.Error($"{handler.GetType().Name} has not reported {action} for {Patience} s");
        report();
    }
}
