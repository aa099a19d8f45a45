namespace ZarnGame.Ui;

/// <summary>What was on the screen when something else took it over, such as a battle.</summary>
internal sealed class SavedScreen
{
    public UIPanelBase? Panel { get; init; }

    /// <summary>The way back from the panel, from the bottom up.</summary>
    public required IReadOnlyList<UIPanelBase> PanelStack { get; init; }

    /// <summary>The open popups from the bottom up; the last one was current.</summary>
    public required IReadOnlyList<SavedElement<UIPopupBase>> Popups { get; init; }

    public required IReadOnlyList<UIPopupBase> Queue { get; init; }

    /// <summary>What was switched off, in the order in which it was loaded.</summary>
    public required IReadOnlyList<SavedElement<UIBase>> Hidden { get; init; }

    public IEnumerable<UIBase?> Elements =>
        [Panel, .. PanelStack, .. Popups.Select(popup => popup.Element), .. Queue, .. Hidden.Select(hidden => hidden.Element)];
}

/// <summary>An element that comes back unless it was closed meanwhile.</summary>
internal readonly record struct SavedElement<T>(T Element) where T : UIBase
{
    private readonly int closings = Element.Closings;

    public bool ComesBack => Element != null && Element.Closings == closings;
}
