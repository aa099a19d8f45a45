using Engine;

namespace ZarnGame.Ui;

// Timed actions: the bar can appear after a delay and close itself after a longer one.
public partial class LoadingBar
{
    [NotCopied] private readonly List<LoadingBarAction> actionList = [];
    [NotCopied] private float timer;
    [NotCopied] private bool canUpdate;

    public enum EActionType
    {
        None = 0,
        Open = 1,
        Close = 2,
    }

    /// <summary>Stops the timer and forgets all actions.</summary>
    public void Init()
    {
        timer = 0;
        canUpdate = false;
        actionList.Clear();
    }

    public void ToggleUpdate(bool isRunning) => canUpdate = isRunning;

    /// <param name="callback">Runs before the bar is shown or hidden.</param>
    public void AddCallbackFunction(float time, EActionType type, Action? callback = null) => actionList.Add(new(time, type, callback));

    /// <summary>Closes the bar if its timer runs; the actions that are left never run.</summary>
    public void Cancel()
    {
        if (!canUpdate) return;
        Init();
        if (IsOpen) OverlapUIManager.Instance.HideBar<LoadingBar>();
    }

    protected override void OnFrame()
    {
        if (!canUpdate) return;
        timer += Clock.FrameTime;
        while (actionList.Find(action => action.Time <= timer) is { } due)
        {
            actionList.Remove(due);
            due.Callback?.Invoke();
            if (due.Type == EActionType.Open) OverlapUIManager.Instance.ShowBar<LoadingBar>();
            else if (due.Type == EActionType.Close) Cancel();
        }
    }

    private sealed record LoadingBarAction(float Time, EActionType Type, Action? Callback);
}
