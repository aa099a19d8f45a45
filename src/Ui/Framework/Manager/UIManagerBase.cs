using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Keeps the screen elements, one of each class: loaded when first asked for, hidden until they are shown, and
/// used again. What it can do for a class known by name only it does for the others through the same operation.
/// </summary>
public abstract partial class UIManagerBase : Component
{
    [Part] public Transform panelParentTrans = null!;
    [Part] public Transform popupPanelTrans = null!;
    [Part] public Transform barPanelTrans = null!;
    [Part] public Transform cutInTrans = null!;

    [NotCopied] private UIPanelBase? mCurrentPanel;
    [NotCopied] private UIPopupBase? mCurrentPopup;
    [NotCopied] private UICutInBase? mCurrentCutIn;
    [NotCopied] private UIBarBase? mCurrentBar;

    /// <summary>In the order in which they were loaded.</summary>
    [NotCopied] protected OrderedDictionary<Type, UIBase> uiTable = [];

    public UIPanelBase? currentPanel
    {
        get => mCurrentPanel == null ? null : mCurrentPanel;
        set => Change(ref mCurrentPanel, value);
    }

    public UIPopupBase? currentPopup
    {
        get => mCurrentPopup == null ? null : mCurrentPopup;
        set => Change(ref mCurrentPopup, value);
    }

    public UICutInBase? currentCutIn
    {
        get => mCurrentCutIn == null ? null : mCurrentCutIn;
        set => Change(ref mCurrentCutIn, value);
    }

    public UIBarBase? currentBar
    {
        get => mCurrentBar == null ? null : mCurrentBar;
        set => Change(ref mCurrentBar, value);
    }

    public void SetCurrentPanelNull() => currentPanel = null;

    /// <summary>Makes it the visible panel; the present one is hidden first.</summary>
    public T ShowPanel<T>(Action? onFinishCallback = null) where T : UIPanelBase => (T)ShowPanel(typeof(T), onFinishCallback);

    /// <summary>Shows a panel asynchronously, with a loading bar while its template loads.</summary>
    public async Task<T> ShowPanelAsync<T>(Action? onFinishCallback = null) where T : UIPanelBase => (T)await ShowPanelAsync(typeof(T), onFinishCallback);

    public T HidePanel<T>(Action? onFinishCallback = null) where T : UIPanelBase => (T)HidePanel(typeof(T), onFinishCallback);

    /// <summary>Whether it is loaded and not destroyed.</summary>
    public bool IsPanelExist<T>() where T : UIBase => IsPanelExist(typeof(T));

    public bool IsPanelExistAndShow<T>(EUIPanelType panelType = EUIPanelType.Panel) where T : UIBase => IsPanelExistAndShow(typeof(T), panelType);

    /// <summary>The element, loaded when needed; it is not shown.</summary>
    /// <exception cref="PrefabNotFoundException">The class has no template.</exception>
    public T GetPanel<T>(EUIPanelType panelType = EUIPanelType.Panel) where T : UIBase => (T)GetPanel(typeof(T), panelType);

    /// <summary>Shows a panel asynchronously, with a loading bar while its template loads.</summary>
    public async Task<T> GetPanelAsync<T>(EUIPanelType panelType = EUIPanelType.Panel) where T : UIBase => (T)await GetPanelAsync(typeof(T), panelType);

    public virtual UIPanelBase ShowPanel(Type type, Action? onFinishCallback = null)
    {
        var panel = (UIPanelBase)GetPanel(type, EUIPanelType.Panel);
        ShowInPlaceOfCurrent(panel, onFinishCallback);
        return panel;
    }

    public virtual async Task<UIPanelBase> ShowPanelAsync(Type type, Action? onFinishCallback = null)
    {
        var panel = (UIPanelBase)await GetPanelAsync(type, EUIPanelType.Panel);
        ShowInPlaceOfCurrent(panel, onFinishCallback);
        return panel;
    }

    public virtual UIPanelBase HidePanel(Type type, Action? onFinishCallback = null)
    {
        var panel = (UIPanelBase)GetPanel(type, EUIPanelType.Panel);
        panel.Hide(onFinishCallback);
        return panel;
    }

    public virtual bool IsPanelExist(Type type)
    {
        if (!uiTable.TryGetValue(type, out var element)) return false;
        if (element != null) return true;
        uiTable.Remove(type);
        return false;
    }

    public virtual bool IsPanelExistAndShow(Type type, EUIPanelType panelType = EUIPanelType.Panel) => IsPanelExist(type) && GetPanel(type, panelType).IsShow;

    public virtual void Init() => ClearAllUI();

    /// <summary>Destroys all elements but those that the way back to the login needs.</summary>
    public virtual void ClearAllUI()
    {
        var kept = new OrderedDictionary<Type, UIBase>();
        foreach (var (type, element) in uiTable)
        {
            if (element == null) continue;
            if (type.HasRole(ScreenRoles.KeptAtLogout))
            {
                kept.Add(type, element);
                continue;
            }
            if (ReferenceEquals(currentPanel, element)) currentPanel = null;
            Destroy(element.Object);
        }
        uiTable = kept;
    }

    protected void ShowInPlaceOfCurrent(UIPanelBase panel, Action? onFinishCallback)
    {
        if (currentPanel is not { } current) panel.Show(onFinishCallback);
        else if (current == panel) panel.OnShowOver();
        else current.Hide(() => panel.Show(onFinishCallback));
    }

    private static void Change<T>(ref T? field, T? value) where T : UIBase
    {
        field = value;
        IScreenSurroundings.Current.RecheckLessons();
    }
}
