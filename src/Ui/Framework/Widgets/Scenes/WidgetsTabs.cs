/*
 * Sets up two kinds of tabs, a page control and a selection bar, and writes what the last two
 * report into one text. The template must list at least two union tabs, as OnStarted uses the
 * first two by index.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Tabs of both kinds, pages and a selection.</summary>
[NeedsRect]
public sealed class WidgetsTabs : Component
{
    [Part] public List<Tab> tabs = null!;
    [Part] public List<TabButtonInUnion> parts = null!;
    [Part] public PageButtonUI pages = null!;
    [Part] public SelectionBar selection = null!;
    [Part] public Text words = null!;

    public void Open(int tab)
    {
        // Only the opened tab plays the sound; an index outside the list closes them all.
        for (var i = 0; i < tabs.Count; i++) tabs[i].Activate(i == tab, playSound: i == tab);
    }

    protected override void OnStarted()
    {
        for (var i = 0; i < tabs.Count; i++) tabs[i].Activate(i == 0, playSound: false);
        // The null text keeps each caption as the template has it.
        foreach (var part in parts)
            part.Init(OpenPart, null, "Sprite/Quest/RewardIconSmall/" + (part.unionSubType == EUnionSubType.RequireCard ? "card" : "emoji"));
        parts[1].UpdateRedHint(true);
        OpenPart(parts[0]);
        pages.changePageCallback = page => words.Content = $"Page {page}";
        // SetPage doesn't raise the callback, so "Page 2" isn't written at the start.
        pages.SetPage(2, 5);
        selection.Init(["Everybody", "On request", "Nobody"], isCircular: false, Say, Say);
    }

    /// <summary>
    /// Serves both as the click callback and for the first choice; it closes all parts but one.
    /// </summary>
    private void OpenPart(TabButtonInUnion open)
    {
        foreach (var part in parts)
        {
            part.Toggle(part == open);
            part.ToggleTextColor(part == open);
        }
    }

    /// <summary>
    /// The bar calls this after it has moved, so the new text is read.
    /// </summary>
    private void Say() => words.Content = selection.GetContent();
}
