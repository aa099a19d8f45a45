using Engine;

namespace ZarnGame.Client;

/// <summary>A chooser on the collection's "More" page. Its template needs a place and a tab in <c>CardDeckOtherPanel.xml</c>.</summary>
public interface ICollectionChooser
{
    /// <summary>Called each time before the chooser is shown.</summary>
    void Init();
}

/// <summary>The collection's page for emoji and homeland layouts. It reopens on the sub-tab that was used last.</summary>
[NeedsRect]
public class CardDeckOtherPanel : Component
{
    private const int Emoji = 0;
    private const int Homeland = 1;

    // Both lists are indexed by the constants above.
    [Part] private List<TabButtonInCardDeckOther> tabList = [];
    [Part] private List<SceneObject> panelList = [];
    private int rememberPage;

    public bool HasChoosers => panelList.Exists(place => ChooserIn(place) != null);

    public void InitData()
    {
        var canReopen = ChooserIn(panelList[rememberPage]) != null;
        Open(canReopen ? rememberPage : Math.Max(Emoji, panelList.FindIndex(place => ChooserIn(place) != null)));
    }

    public void OnClick_Emoji() => Open(Emoji);

    public void OnClick_Homeland()
    {
        var player = Player;
        var reason = "";
        if (SystemConstraintExcelManager.Instance.GetDataByID("homeland")?.CheckIfPlayerQualified(player, out reason, out _) ?? true) Open(Homeland);
        else Screens.ShowLifeTimeMessage(reason, 1.5f);
    }

    private static ICollectionChooser? ChooserIn(SceneObject place) => place.GetComponentInChildren<ICollectionChooser>(includeInactive: true);

    private void Open(int page)
    {
        rememberPage = page;
        ChooserIn(panelList[page])?.Init();
        foreach (var (index, place) in panelList.Index())
        {
            tabList[index].Object.Active = ChooserIn(place) != null;
            tabList[index].Toggle(index == page);
            place.Active = index == page;
        }
    }
}
