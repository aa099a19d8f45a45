using Engine;

namespace ZarnGame.Client;

/// <summary>The union's screen: a frame of tabs, one set for members and one for players who look for a union.</summary>
[ScreenRole(ScreenRoles.MainTab)]
public partial class UnionPanel : UIPanelBase
{
    private static readonly IReadOnlyList<EUnionSubType> MemberTabs =
        [EUnionSubType.Chat, EUnionSubType.RequireCard, EUnionSubType.Info, EUnionSubType.ShoppingEvent, EUnionSubType.TerritoryFight];

    private static readonly IReadOnlyList<EUnionSubType> StrangerTabs = [EUnionSubType.FindUnion, EUnionSubType.CreateUnion];

    [Part] public List<TabButtonInUnion> tabs = [];
    [Part] public List<UnionSubPanel> Panels = [];
    [Part] public ChatSubPanel ChatSubPanel = null!;
    [Part] public UnionInfoSubPanel UnionInfoSubPanel = null!;
    [Part] public UnionItemUI unionInfo = null!;
    [Part] private SceneObject title = null!;

    [NotCopied] private readonly Dictionary<EUnionSubType, TabButtonInUnion> tabTable = [];
    [NotCopied] private readonly OrderedDictionary<EUnionSubType, UnionSubPanel> panelTables = [];
    [NotCopied] private UnionSubPanel? currentOpenPanel;
    [NotCopied] private bool openWithDefaultOrSave = true;
    [NotCopied] private EUnionSubType subPanelWantToShow = EUnionSubType.None;
    [NotCopied] private ClientDataController? data;

    /// <summary>When the next union activity begins.</summary>
    [NotCopied] private DateTime nextRun;

    /// <summary>The panel while it is on the screen; otherwise <c>null</c>.</summary>
    public static UnionPanel? Shown => OverlapUIManager.HasInstance && Screens.currentPanel is UnionPanel { IsOpen: true } panel ? panel : null;

    /// <summary>The player's union; it has no record while they are in none.</summary>
    public static UnionData unionData => Player.playerUnion ?? new();

    public UnionSubPanel? CurrentSubPanel => currentOpenPanel;

    public int GetSubPanelType() => (int)(currentOpenPanel == null ? EUnionSubType.None : currentOpenPanel.unionSubType);

    /// <summary>Says which tab the next showings open when none is current.</summary>
    public void SetNextOpenWithDefault(bool openWithDefaultOrSave, EUnionSubType subPanelWantToShow)
    {
        this.openWithDefaultOrSave = openWithDefaultOrSave;
        this.subPanelWantToShow = subPanelWantToShow;
    }

    public override void OnShow()
    {
        base.OnShow();
        Screens.Hide(nameof(PortraitAndLevelBar));
        ShowResources();
        StopListening();
        data = ClientDataController.Instance;
        data.Loaded += OnPlayerLoaded;
        data.Changed += OnPlayerChanged;
        if (container != null) container.Active = true;
        // The current tab opens anew with the panel.
        if (currentOpenPanel != null) currentOpenPanel.Hide();
        Refresh();
    }

    public override void OnComeback() => Refresh();

    public override void OnHide()
    {
        base.OnHide();
        StopListening();
    }

    public override void OnPress_SmartphonePrev() => OnClick_BackButton();

    public void OnClick_BackButton()
    {
        HideCurrentPanel();
        Screens.GoBack(this);
    }

    public void OnSubButton_Callback(TabButtonInUnion button) => OpenPanelNew(button.unionSubType);

    public void UpdateData()
    {
        if (unionData.unionDB is { } union) unionInfo.SetData(new TinyUnionData(union));
        ChatSubPanel.RefreshData();
        UnionInfoSubPanel.RefreshData();
    }

    /// <summary>The player has founded or joined a union, and meets its members first.</summary>
    public void ShowNewUnion()
    {
        UpdateData();
        OpenPanelNew(EUnionSubType.Info);
        ShowUI(isInUnion: true, showDefault: true);
    }

    /// <summary>Shows the tabs of a member or of a stranger. The current tab stays open if it is one of them.</summary>
    public void ShowUI(bool isInUnion, bool showDefault)
    {
        var shown = isInUnion ? MemberTabs : StrangerTabs;
        ShowTabs(shown);
        unionInfo.Object.Active = isInUnion;
        title.Active = !isInUnion;
        if (currentOpenPanel != null && shown.Contains(currentOpenPanel.unionSubType)) OpenCurrentPanel();
        else OpenPanelNew(!showDefault && shown.Contains(subPanelWantToShow) ? subPanelWantToShow : shown[0]);
    }

    public void ShowTabs(IReadOnlyList<EUnionSubType> types)
    {
        foreach (var tab in tabs) tab.Object.Active = types.Contains(tab.unionSubType) && tabTable[tab.unionSubType] == tab;
    }

    public void OpenPanelNew(EUnionSubType type)
    {
        foreach (var tab in tabs) tab.Toggle(tab.unionSubType == type);
        if (panelTables.TryGetValue(type, out var panel))
        {
            // A tab that is open already isn't switched off: it would lose its scroll position and the focus of its input.
            if (panel != currentOpenPanel) HideCurrentPanel();
            currentOpenPanel = panel;
            panel.Show();
            panel.RefreshData();
        }
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    /// <summary>Opens the default tab if none is current.</summary>
    public void OpenCurrentPanel() =>
        OpenPanelNew(currentOpenPanel != null ? currentOpenPanel.unionSubType : (unionData.hasUnionData ? MemberTabs : StrangerTabs)[0]);

    public void HideCurrentPanel()
    {
        if (currentOpenPanel != null) currentOpenPanel.Hide();
        currentOpenPanel = null;
    }

    public void UpdateDonateCards() => Panels.ForEach(static panel => panel.UpdateCardRequestObject());

    public void UpdateDonateCardTitle() => Panels.ForEach(static panel => panel.UpdateCardRequestTitle());

    protected override void OnCreated()
    {
        base.OnCreated();
        InitOnce();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        StopListening();
    }

    /// <summary>No event announces that an activity has begun.</summary>
    protected override void OnFrameWhileShown()
    {
        if (ActivityViews.SurelyPast >= nextRun) Refresh();
    }

    private static void ShowResources()
    {
        var bar = Screens.ShowBar<NewPlayerDataBarPanel>();
        bar.ShowBar([FinalRewardType.Diamond, FinalRewardType.Money, FinalRewardType.Soul]);
        bar.UpdatePlayerInfo();
    }

    private void InitOnce()
    {
        foreach (var tab in tabs)
        {
            tab.Init(OnSubButton_Callback, text: null, tagImage: null);
            tabTable.TryAdd(tab.unionSubType, tab);
        }
        foreach (var panel in Panels)
        {
            panel.Init();
            panel.Hide();
            panelTables.TryAdd(panel.unionSubType, panel);
        }
    }

    private void Refresh()
    {
        nextRun = ActivityViews.NextStart();
        ChatSubPanel.UpdateLogPanel();
        UpdateData();
        ShowUI(unionData.hasUnionData, openWithDefaultOrSave);
        UpdateAllTabRedHint(forceRefreshAll: true);
    }

    /// <summary>A panel that is put away catches up when it comes back. Until then the player has read nothing of it.</summary>
    private void OnPlayerLoaded()
    {
        if (IsOpen) Refresh();
    }

    private void OnPlayerChanged(PlayerChange change)
    {
        if (change.HasFlag(PlayerChange.Union)) UpdateAllTabRedHint(forceRefreshAll: true);
    }

    private void StopListening()
    {
        if (data is null) return;
        data.Loaded -= OnPlayerLoaded;
        data.Changed -= OnPlayerChanged;
    }
}
