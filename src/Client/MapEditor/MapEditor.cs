using Engine;

namespace ZarnGame.Client;

/// <summary>
/// The developers' editor for boards. This file has the tabs and the status line; <c>.Files</c> loads and saves, <c>.Board</c> shows the cells,
/// and <c>.Objects</c> what stands on and beside them.
/// </summary>
[NeedsRect]
public sealed partial class MapEditor : Component
{
    private static readonly Key[] KB_Num =
        [Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5, Key.Digit6, Key.Digit7, Key.Digit8, Key.Digit9, Key.Digit0];

    /// <summary>In the order of the tab buttons.</summary>
    [Part] public List<MapEditorTabBase> tabs = [];
    [Part] public MapPreviewPanel mapPreviewPanel = null!;
    [Part] public Text stateText = null!;
    [Part] private List<ButtonAnimationComponent> tabButtons = [];

    /// <summary>An empty map until one is loaded; a load that fails leaves it as it is.</summary>
    [NotCopied] public FullMapData mapData = new();
    [NotCopied] private MapEditorTabBase? currentTab;

    /// <summary>The selected cell; <c>null</c> while the board is being drawn.</summary>
    [field: NotCopied]
    public MapSlotBehavior? currentSlot { get; private set; }

    public static MapEditor Open(Canvas canvas, MapEditorFiles files)
    {
        var editor = StaticDataGetter.Templates.Instantiate(nameof(MapEditor), canvas.Transform)!.GetComponent<MapEditor>()!;
        editor.files = files;
        editor.Init();
        return editor;
    }

    public static string TextOf(string id, params object[] values) => string.Format(Localizer.GetLocalization("UIMapEditor", id), values);

    /// <summary>The digit keys choose one of the first ten options, unless a text is being typed.</summary>
    public static void KBInput_Num(Dropdown dropdown)
    {
        var index = Array.FindIndex(KB_Num, World.Current.Input.WentDown);
        if (index < 0 || index >= dropdown.Options.Count || (Pointer.Selected is { } selected && selected.GetComponent<InputField>() != null)) return;
        dropdown.Selected = dropdown.Options[index];
    }

    public void Update_StateText(string text) => stateText.Content = text;

    public void OnClick_ChangeTab(int index)
    {
        if (currentTab != null) currentTab.OnTabClose();
        currentTab = tabs[index];
        foreach (var (place, tab) in tabs.Index())
        {
            tab.Object.Active = place == index;
            tabButtons[place].SetInteractable(interactable: true, showInteractable: place == index);
        }
        currentTab.OnTabOpen();
        OnClick_MapSlot(currentSlot, executeTabFunction: false);
    }

    /// <param name="executeTabFunction">True for a click; false if the cell is only selected again.</param>
    public void OnClick_MapSlot(MapSlotBehavior? view, bool executeTabFunction)
    {
        if (view == null) return;

        if (currentSlot != null) currentSlot.SetSelectFrame(false);
        currentSlot = view;
        if (currentTab != null) currentTab.OnClick_MapGridSlot(view, executeTabFunction);
        view.SetSelectFrame(true);
    }

    protected override void OnFrame()
    {
        SetEditorCameraPosition();
        var input = Object.World.Input;
        if (input.PointerDown && !Pointer.IsOverInterface) OnClick_MapSlot(CellAt(input.PointerPosition), executeTabFunction: true);
    }

    private void Init()
    {
        BuildStage();
        mapPreviewPanel.InitPreviewCamera(stage);
        OnClick_ChangeTab(0);
        OnClick_RefreshFiles();
        if (fileNameDropdown.Options.Count > 0) LoadFile(0);
    }
}
