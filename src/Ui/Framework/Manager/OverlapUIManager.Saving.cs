using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// A battle takes over the whole screen. What was there is saved before, and comes back after it but for what was
/// closed meanwhile. Saves can be nested: each restore belongs to the latest save.
/// </summary>
public partial class OverlapUIManager
{
    [NotCopied] private readonly Stack<SavedScreen> savedScreens = new();

    /// <param name="hide">Switches off what is shown, but for very important elements.</param>
    public void SaveComebackUIPanel(bool hide = true)
    {
        using var pause = new LessonsPaused();
        FinishClosing();

        var popups = previousPopUpStack.ToList();
        if (currentPopup is { } current) popups.Add(current);
        savedScreens.Push(new SavedScreen
        {
            Panel = currentPanel,
            PanelStack = [.. previousPanelStack],
            Popups = [.. popups.Select(popup => new SavedElement<UIPopupBase>(popup))],
            Queue = [.. popupQueue.Where(popup => popup != null)],
            Hidden = hide ? SwitchOffAll() : [],
        });
        previousPopUpStack.Clear();
        popupQueue.Clear();
        previousPanelStack.Clear();
        currentPopup = null;
        currentPanel = null;
        nowTopPopupOrder = 0;
    }

    /// <summary>Brings back what the latest save put away.</summary>
    public void LoadComebackUIPanel()
    {
        if (!savedScreens.TryPop(out var saved)) return;
        using var pause = new LessonsPaused();

        RestorePanels(saved);
        var back = saved.Hidden.Where(static hidden => hidden.ComesBack).Select(static hidden => hidden.Element).ToList();
        foreach (var element in back)
        {
            if (element.container != null) element.container.Active = true;
            // What covered it is gone at once, but the second half of a double click was still meant for that.
            element.IgnoreFirstPresses();
        }
        // It may sweep away what has just come back, as it would have done before.
        foreach (var element in back) element.MakeUpForStart();
        if (currentPanel is { } panel) panel.MakeUpForStart();
        RestorePopups(saved);
        foreach (var hidden in saved.Hidden)
        {
            if (hidden.Element is { IsOpen: true } element) element.OnComeback();
        }
    }

    /// <summary>Forgets the latest save and shows one panel instead.</summary>
    public T LoadComebackUIPanelButOnlyOnePanel<T>(Action? showPanelCallback = null) where T : UIPanelBase =>
        (T)ShowInPlaceOfSaved(typeof(T), showPanelCallback);

    public void LoadComebackUIPanelButOnlyShowMain() => ShowInPlaceOfSaved(MainPanel);

    /// <summary>The player has gone on elsewhere: no saved screen comes back.</summary>
    public void ForgetComebackUIPanels() => savedScreens.Clear();

    /// <summary>
    /// What is on its way out is no part of the screen any more. Whoever hears that it has gone may close the next one, or go on to another panel,
    /// which waits for the present one to leave.
    /// </summary>
    public void FinishClosing()
    {
        HashSet<UIBase> finished = [];
        while (uiTable.Values.FirstOrDefault(element => element != null && element.isDeleting && !finished.Contains(element)) is { } closing)
        {
            finished.Add(closing);
            closing.EndRunningHide();
            // It may have waited in the queue to be shown again.
            if (!closing.IsOpen) closing.SwitchOff();
        }
    }

    private UIPanelBase ShowInPlaceOfSaved(Type type, Action? showPanelCallback = null)
    {
        savedScreens.TryPop(out _);
        var panel = ShowPanel(type, showPanelCallback);
        panel.IgnoreFirstPresses();
        return panel;
    }

    private List<SavedElement<UIBase>> SwitchOffAll()
    {
        var hidden = new List<SavedElement<UIBase>>();
        foreach (var element in uiTable.Values.ToList())
        {
            if (element == null || !element.IsOpen || element.isVeryImportant) continue;
            element.OnHideFromSaveComebackPanel();
            if (!element.IsOpen) continue;
            element.SwitchOff();
            // The mask belongs to the popups and comes back with them.
            if (element is MaskPanel mask) mask.ReactivePanelAndBar();
            else hidden.Add(new SavedElement<UIBase>(element));
        }
        return hidden;
    }

    private void RestorePanels(SavedScreen saved)
    {
        var before = currentPanel;
        previousPanelStack.Clear();
        foreach (var panel in saved.PanelStack) previousPanelStack.Push(panel);
        currentPanel = saved.Panel;
        if (before is { IsOpen: true } && before != saved.Panel) before.Hide();
        if (currentPanel is not { } current) return;
        current.SwitchOn();
        current.OnShowOver();
    }

    private void RestorePopups(SavedScreen saved)
    {
        var above = previousPopUpStack.ToList();
        previousPopUpStack.Clear();
        var below = saved.Popups.Where(popup => popup.ComesBack && popup.Element != currentPopup && !above.Contains(popup.Element));
        // Each is ordered again: it may have been open meanwhile, above others than these.
        foreach (var popup in below.Select(static popup => popup.Element).Concat(above).ToList())
        {
            popup.setCanvasOrder(OrderAbove(previousPopUpStack.Top, popup));
            previousPopUpStack.Push(popup);
        }
        foreach (var popup in saved.Queue) popupQueue.Enqueue(popup);

        // One that was opened meanwhile and is still open stays on top.
        if (currentPopup is { IsOpen: true } current) ShowPopup(current, current.ColorOfBlackPanel);
        else GoOnWithPopups(previousPopUpStack.Pop());
    }
}
