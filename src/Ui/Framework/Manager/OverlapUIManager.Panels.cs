using Engine;

namespace ZarnGame.Ui;

/// <summary>One panel is current. The others wait in a stack, and hiding the current one goes back to them.</summary>
public partial class OverlapUIManager
{
    /// <summary>If the next panel takes even longer, the window goes on without it.</summary>
    private const double LongestHold = 1;

    /// <summary>The window keeps showing the panel before until the current one can be seen.</summary>
    [NotCopied] private bool holdsPicture;

    /// <summary>On its way out; the panel that is current when it is gone comes in.</summary>
    [NotCopied] private UIPanelBase? leavingPanel;

    /// <summary>What the current panel's caller waits for.</summary>
    [NotCopied] private Action? whenPanelShown;

    public override UIPanelBase ShowPanel(Type type, Action? onFinishCallback = null)
    {
        using (new LessonsPaused())
        {
            return MakeCurrent((UIPanelBase)GetPanel(type, EUIPanelType.Panel), onFinishCallback);
        }
    }

    public override async Task<UIPanelBase> ShowPanelAsync(Type type, Action? onFinishCallback = null)
    {
        using (new LessonsPaused())
        {
            return MakeCurrent((UIPanelBase)await GetPanelAsync(type, EUIPanelType.Panel), onFinishCallback);
        }
    }

    /// <summary>Goes back to the panel before this one. A panel that isn't current only leaves the stack.</summary>
    public override UIPanelBase HidePanel(Type type, Action? onFinishCallback = null)
    {
        var panel = (UIPanelBase)GetPanel(type, EUIPanelType.Panel);
        if (panel.isDeleting) return panel;
        if (currentPanel is not { } current || current == panel)
        {
            whenPanelShown = null;
            currentPanel = previousPanelStack.Pop();
        }
        else previousPanelStack.Remove(panel);
        LeaveFor(panel, onFinishCallback);
        return panel;
    }

    /// <summary>What a panel's back button does: leads to the panel before it, or to the main panel if there is none.</summary>
    public void GoBack(UIPanelBase panel)
    {
        HidePanel(panel.GetType());
        if (currentPanel == null) ShowPanel(MainPanel);
    }

    /// <summary>Puts a panel on the way back without showing it.</summary>
    public T AddPanelAtPanelStack<T>() where T : UIPanelBase
    {
        var panel = GetPanel<T>();
        if (currentPanel != panel) previousPanelStack.Push(panel);
        return panel;
    }

    public bool IsInPanelStack(Type toFind) => previousPanelStack.Any(panel => panel.GetType() == toFind);

    private UIPanelBase MakeCurrent(UIPanelBase panel, Action? onFinishCallback)
    {
        if (currentPanel == panel)
        {
            // While it waits to be shown, it may still be on its way out.
            if (panel.IsOpen) panel.OnShowOver();
            return panel;
        }
        if (panel.GetType().HasRole(ScreenRoles.MainTab)) ClearStack();
        else ClearPopUp();

        // Whoever waited for a popup to close may have gone on to another panel.
        var before = currentPanel;
        if (before == panel) return panel;
        // A panel stands on the way back once, or going to and fro between two would make it ever longer.
        previousPanelStack.Remove(panel);
        if (before is not null) previousPanelStack.Push(before);
        currentPanel = panel;
        whenPanelShown = onFinishCallback;
        panel.Transform.SetAsLastSibling();
        if (before is { IsOpen: true }) LeaveFor(before, null);
        else if (leavingPanel == null || !leavingPanel.IsActiveAndEnabled) ShowCurrentPanel();

        if (uiTable.Count > AUTO_CLEAR_UI_COUNT) ClearAllUIWithNotImportant();
        return panel;
    }

    private void LeaveFor(UIPanelBase panel, Action? onFinishCallback)
    {
        HoldPicture();
        leavingPanel = panel;
        panel.Hide(() =>
        {
            if (leavingPanel == panel) leavingPanel = null;
            ShowCurrentPanel();
            onFinishCallback?.Invoke();
        });
    }

    private void ShowCurrentPanel()
    {
        if (currentPanel is not { IsOpen: false } panel) return;
        var call = whenPanelShown;
        whenPanelShown = null;
        Log.Info($"Panel {panel.GetType().Name}");
        HoldPicture();
        // Left while it still comes in, it calls nobody: what its caller wants to open belongs to it.
        panel.Show(() =>
        {
            if (panel.IsOpen) call?.Invoke();
        });
    }

    /// <summary>Between two panels nothing is shown, and the first picture of the next one can take longer than many frames.</summary>
    private void HoldPicture()
    {
        var picture = Object.World.Picture;
        // The start of the program holds it for longer.
        if (picture.HeldUntil > Clock.RealTime) return;
        picture.Hold(Clock.RealTime + LongestHold);
        holdsPicture = true;
    }

    private void ReleasePicture()
    {
        // Without a current panel, the one that leaves may have a successor that its caller shows.
        if (!holdsPicture || currentPanel is { IsShow: false } || (currentPanel is null && leavingPanel is { IsActiveAndEnabled: true })) return;
        Object.World.Picture.Release();
        holdsPicture = false;
    }

    /// <summary>Lessons look at the screen again when all has been changed, also when that failed.</summary>
    private readonly struct LessonsPaused : IDisposable
    {
        public LessonsPaused() => IScreenSurroundings.Current.AreLessonsPaused = true;

        public void Dispose()
        {
            IScreenSurroundings.Current.AreLessonsPaused = false;
            IScreenSurroundings.Current.RecheckLessons();
        }
    }
}
