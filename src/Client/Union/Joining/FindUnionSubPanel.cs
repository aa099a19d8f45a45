/*
 * Searches for unions and lists the answers. Init wires the text field, the bars and the toggle so
 * that a change ends in OnQueryChanged, which permits a new search and updates the buttons. Show
 * and an emptied text field ask for joinable unions instead. Both kinds of request end in
 * SearchUnionCallback, which replaces the rows.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Lists the unions that the player can join, and searches by name and filters.</summary>
public class FindUnionSubPanel : UnionSubPanel
{
    private const int TrophyStep = 500;
    /// <summary>
    /// With 100 steps of 500 the bar offers 0 to 49500, as the first step is 0.
    /// </summary>
    private const int TrophySteps = 100;

    [Part] public InputField unionNameInputField = null!;
    [Part] public ButtonAnimationComponent searchButton = null!;
    [Part] public SceneObject cancelSearchBtn = null!;
    [Part] public RectTransform advancedSearchPanel = null!;
    [Part] public SelectionBar minMemberCount = null!;
    [Part] public SelectionBar maxMemberCount = null!;
    [Part] public SelectionBar unionPoint = null!;
    [Part] public Toggle canJoinOnly = null!;
    [Part] public ScrollView scrollRect = null!;
    [Part] public ListedUnionPrefab unionPattern = null!;
    [Part] public SceneObject noResult = null!;

    [NotCopied] private readonly List<ListedUnionPrefab> rows = [];

    /// <summary>Neither the text nor a filter has changed since the last search.</summary>
    [NotCopied] private bool hasSearchThisText;

    /// <summary>
    /// The panel's visibility is the only record of whether filters apply; hiding it keeps their
    /// values but leaves them out of the search.
    /// </summary>
    private bool IsFiltering => advancedSearchPanel.Object.Active;

    public override bool Init()
    {
        if (!base.Init()) return false;
        List<string> counts = [.. Enumerable.Range(1, GameDefinitions.Instance.MAX_UNION_MEMBER).Select(static count => $"{count}")];
        // Each member bar has one callback that also runs Follow, because raising the least or
        // lowering the most can make the two cross.
        minMemberCount.Init(counts, isCircular: false, OnQueryChanged, () => Follow(maxMemberCount, minMemberCount));
        maxMemberCount.Init(counts, isCircular: false, () => Follow(minMemberCount, maxMemberCount), OnQueryChanged);
        maxMemberCount.SetToLast();
        unionPoint.Init([.. Enumerable.Range(0, TrophySteps).Select(static step => $"{step * TrophyStep}")], isCircular: false, OnQueryChanged, OnQueryChanged);
        canJoinOnly.Changed.Add(_ => OnQueryChanged());
        unionNameInputField.Limit = GameDefinitions.Instance.MAX_NAME_LENGTH;
        unionNameInputField.Changed.Add(OnSearchInputFieldValueChanged);
        unionNameInputField.EditEnded.Add(_ =>
        {
            // Enter obeys the same condition as the button, so it can't start a search that the
            // button would refuse.
            if (unionNameInputField.EndedBy == EditEnd.Enter && searchButton.interactable) OnClick_SearchUnion();
        });
        return true;
    }

    public override void Show()
    {
        // A panel that is already showing keeps its results and sends no new request.
        if (isShow) return;
        base.Show();
        OnClick_RefreshUnions();
    }

    public SearchUnionConstraintData GetConstraintData() => new()
    {
        minMemberCount = NumberOf(minMemberCount),
        maxMemberCount = NumberOf(maxMemberCount),
        minUnionTrophy = NumberOf(unionPoint),
        canJoinOnly = canJoinOnly.IsOn,
    };

    public void OnClick_SearchUnion()
    {
        if (hasSearchThisText) return;
        // Marked on sending, not on the answer, so repeated clicks don't send the same query
        // again.
        hasSearchThisText = true;
        ConnectionController.Instance.SendSearchUnionRequest(unionNameInputField.Value, IsFiltering ? GetConstraintData() : new(), SearchUnionCallback);
    }

    public void OnClick_AdvanceSearch()
    {
        advancedSearchPanel.Object.Active = !IsFiltering;
        // IsFiltering already has its new value here. With a panel 300 high, opening it lowers the
        // list's top edge by 300 and closing it raises the edge by 300 again.
        scrollRect.Object.Rect.OffsetMax -= new Vector2(0, IsFiltering ? advancedSearchPanel.Height : -advancedSearchPanel.Height);
        OnQueryChanged();
    }

    public void OnClick_CancelSearch() => unionNameInputField.Value = "";

    /// <summary>Asks for the unions that the player can join.</summary>
    public void OnClick_RefreshUnions()
    {
        // The refresh replaces the results on screen, so the text searched for last must become
        // searchable again.
        OnQueryChanged();
        ConnectionController.Instance.SendSearchUnionRequest("", new() { canJoinOnly = true }, SearchUnionCallback);
    }

    /// <summary>
    /// The bars hold plain numbers as text, put there by Init, which therefore has to run before
    /// this.
    /// </summary>
    private static int NumberOf(SelectionBar bar) => int.Parse(bar.GetContent());

    /// <summary>Keeps the least number of members at or below the most.</summary>
    private void Follow(SelectionBar follower, SelectionBar moved)
    {
        // If the least is moved to 20 while the most is 15, the most becomes 20 too. Both bars
        // share one list of numbers, so the text to copy exists in the other.
        if (NumberOf(maxMemberCount) < NumberOf(minMemberCount)) follower.SetContent(moved.GetContent());
        OnQueryChanged();
    }

    private void OnSearchInputFieldValueChanged(string text)
    {
        if (text.Length == 0) OnClick_RefreshUnions();
        else OnQueryChanged();
    }

    private void OnQueryChanged()
    {
        hasSearchThisText = false;
        cancelSearchBtn.Active = unionNameInputField.Value.Length > 0;
        // Empty text can be searched for only while the filters are open. cancelSearchBtn.Active
        // was set just above and tells whether there is text.
        searchButton.SetInteractableAndGrey(cancelSearchBtn.Active || IsFiltering);
    }

    private void SearchUnionCallback(SearchUnionResponse response)
    {
        // The answer may come after the panel is destroyed. A failed search leaves the earlier
        // rows in place.
        if (this == null || !response.Result.IsGeneralSuccsess()) return;
        List<UnionData> unions = [.. (response.unions ?? []).Values];
        rows.Fill(unionPattern, unions, static (row, union) => row.Init(union));
        noResult.Active = unions.Count == 0;
        // Returns to the start of the list, since the old scroll position belonged to other
        // results.
        scrollRect.Content!.AnchoredPosition = Vector2.Zero;
    }
}
