namespace ZarnGame.Ui;

/// <summary>Taking many elements off the screen, or out of memory.</summary>
public partial class OverlapUIManager
{
    /// <summary>Closes all popups; those that wait for their turn go on waiting.</summary>
    public void ClearPopUp() => ClosePopups(static popup => popup.Hide());

    /// <summary>Closes all popups and hides the panels of the stack, which stay the way back.</summary>
    public void ClearStack()
    {
        ClearPopUp();
        foreach (var panel in previousPanelStack)
        {
            if (panel.IsOpen) panel.Hide();
        }
    }

    /// <summary>Clears the stack immediately, without hooks or animations.</summary>
    public void ClearStack_ForceVer()
    {
        ClosePopups(SwitchOff);
        foreach (var panel in previousPanelStack) SwitchOff(panel);
        previousPanelStack.Clear();
    }

    /// <summary>Forgets the present screen. The dimming goes at once, because everything behind it is replaced.</summary>
    public void ClearCurrentRef()
    {
        RemoveBlackPanel();
        currentPopup = null;
        currentPanel = null;
        previousPanelStack.Clear();
    }

    public override void ClearAllUI()
    {
        base.ClearAllUI();
        previousPanelStack.Clear();
        previousPopUpStack.Clear();
        popupQueue.Clear();
        savedScreens.Clear();
        // The destroyed popup lives until the frame ends: what is asked for before must not queue behind it.
        if (currentPopup is not { } popup || !IsPanelExist(popup.GetType()))
        {
            currentPopup = null;
            nowTopPopupOrder = 0;
        }
    }

    /// <summary>Switches off every element of a kind, without hooks and animations. Saved elements still come back: this closes none of them.</summary>
    /// <param name="excepts">Elements whose classes stay on.</param>
    /// <param name="force">Very important ones go, too.</param>
    public void HideAllUIBase<T>(IReadOnlyCollection<UIBase>? excepts = null, bool force = false) where T : UIBase
    {
        foreach (var element in uiTable.Values.ToList())
        {
            if (element == null || element is not T || !force && element.isVeryImportant) continue;
            if (excepts is not null && excepts.Any(except => except.GetType() == element.GetType())) continue;
            element.SwitchOff();
            element.ForgetCaller();
        }
    }

    /// <summary>Destroys the element of a class. A popup on top gives way to the one below.</summary>
    public void DeleteUiPanel(Type type)
    {
        if (currentPanel is { } panel && panel.GetType() == type) currentPanel = null;
        var wasOnTop = currentPopup is { } popup && popup.GetType() == type;
        if (uiTable.Remove(type, out var element) && element != null) Destroy(element.Object);
        if (wasOnTop) GoOnWithPopups(previousPopUpStack.Pop());
    }

    /// <summary>Destroys the hidden elements that nothing refers to and that can be loaded again.</summary>
    public void ClearAllUIWithNotImportant()
    {
        var inUse = new HashSet<Type>();
        AddTo_ImportantSet(previousPanelStack, inUse);
        AddTo_ImportantSet(previousPopUpStack, inUse);
        AddTo_ImportantSet(popupQueue, inUse);
        foreach (var saved in savedScreens) AddTo_ImportantSet(saved.Elements, inUse);
        AddTo_ImportantSet([currentBar, currentPopup, currentCutIn, currentPanel, leavingPanel], inUse);

        var kept = new OrderedDictionary<Type, UIBase>();
        foreach (var (type, element) in uiTable)
        {
            if (element == null) continue;
            var stays = inUse.Contains(type) || element.IsShow || element.IsOpen || element.isDeleting
                || element.isImportant || element.isImportantDurringBattle && IScreenSurroundings.Current.IsInBattle;
            if (stays) kept.Add(type, element);
            else Destroy(element.Object);
        }
        uiTable = kept;
    }

    public void AddTo_ImportantSet(IEnumerable<UIBase?> list, ISet<Type> importantSet)
    {
        foreach (var element in list) AddTo_ImportantSet(element, importantSet);
    }

    public void AddTo_ImportantSet(UIBase? ui, ISet<Type> importantSet)
    {
        if (ui != null) importantSet.Add(ui.GetType());
    }

    private void ClosePopups(Action<UIPopupBase> close)
    {
        var open = previousPopUpStack.ToList();
        previousPopUpStack.Clear();
        if (currentPopup is { } current) open.Add(current);
        currentPopup = null;
        nowTopPopupOrder = 0;
        foreach (var popup in open)
        {
            close(popup);
            previousPopUpStack.Remove(popup);
        }

        // What one of them has opened at its end stays, unless that was closed here, too.
        if (currentPopup is { IsOpen: true }) return;
        currentPopup = previousPopUpStack.Pop();
        if (currentPopup is not { } opened)
        {
            nowTopPopupOrder = 0;
            HideBlackPanel();
            return;
        }
        nowTopPopupOrder = opened.getNowCanvasOrder();
        RefreshMask();
    }

    private static void SwitchOff(UIBase element)
    {
        element.CountClosing();
        element.SwitchOff();
        element.ForgetCaller();
    }
}
