using Engine;

namespace ZarnGame.Client;

/// <summary>The collection's tag filter: medals for the common tags, and a drop-down with all of them.</summary>
public class NewCardDeckPanel_Filter : Component
{
    /// <summary>The template supplies the medals; the drop-down's rows are added when it first opens.</summary>
    [Part] private List<FilterTagToggle> toggleList = [];
    [Part] private SceneObject showPanel = null!;

    /// <summary>Lies under the drop-down, and takes no clicks while that is open.</summary>
    [Part] private CanvasGroup coveredPage = null!;
    [Part] private Text NowFilterText = null!;
    [Part] private TruncateTextToEllipsis truncateScript = null!;
    [Part] private ButtonAnimationComponent button = null!;
    [Part] private FilterTagToggle singleTogglePrefab = null!;
    [Part] private Transform populateTogglePlace = null!;

    [NotCopied] private Action<List<string>>? toggleValueChangeCallBack;
    [NotCopied] private List<string> pickedTags = [];
    private bool hasRows;

    public bool IsOpen => showPanel.Active;

    public static string NameOf(string tag) => Localizer.GetLocalization("CardFilter", tag);

    /// <param name="callBack">Gets the picked tags after each change by the player.</param>
    public void Init(Action<List<string>> callBack) => toggleValueChangeCallBack = callBack;

    /// <summary>Clears the filter without running the callback.</summary>
    public void Reset()
    {
        SetTagTrue([]);
        ShowDropDown(false);
    }

    /// <summary>Shows exactly these tags as picked, without running the callback.</summary>
    public void SetTagTrue(List<string> tags)
    {
        pickedTags = [.. BaseCardExcelManager.Instance.CardTagSet.Where(tags.Contains)];
        foreach (var toggle in toggleList) toggle.Show(pickedTags.Contains(toggle.cardTag));
        SetText(pickedTags);
    }

    public void ToggleValueChange(string tag) => Pick(pickedTags.Contains(tag) ? [.. pickedTags.Except([tag])] : [.. pickedTags, tag]);

    public void Onclick_ClearAllToggle() => Pick([]);

    public void OpenClosePanel()
    {
        if (!hasRows) CreateRows();
        ShowDropDown(!IsOpen);
    }

    public void SetButtonInteractable(bool interatable) => button.SetInteractableAndGrey(interatable);

    private void SetText(List<string> activeTags) =>
        NowFilterText.Content = truncateScript.Truncate(
            activeTags.Count > 0 ? string.Join(",", activeTags.Select(NameOf)) : Localizer.GetLocalization("UICard", "filterButton"));

    private void ShowDropDown(bool isOpen)
    {
        showPanel.Active = isOpen;
        coveredPage.BlocksHits = !isOpen;
    }

    private void Pick(List<string> tags)
    {
        SetTagTrue(tags);
        toggleValueChangeCallBack?.Invoke([.. pickedTags]);
    }

    private void CreateRows()
    {
        hasRows = true;
        foreach (var tag in BaseCardExcelManager.Instance.CardTagSet)
        {
            var row = SceneObject.Instantiate(singleTogglePrefab, populateTogglePlace);
            row.cardTag = tag;
            row.Object.Name = tag;
            row.Object.Active = true;
            row.Show(pickedTags.Contains(tag));
            toggleList.Add(row);
        }
    }
}
