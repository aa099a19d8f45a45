using Engine;

namespace ZarnGame.Ui;

public delegate void ChangePageCallback(int currentPage);

/// <summary>A page's number between buttons for the first, previous, next and last one; those that lead nowhere are hidden.</summary>
[NeedsRect]
public class PageButtonUI : Component, IPageButton
{
    [Part] public SceneObject firstPage = null!;
    [Part] public SceneObject prePage = null!;
    [Part] public SceneObject nextPage = null!;
    [Part] public SceneObject lastPage = null!;
    [Part] public Text pageText = null!;

    /// <summary>Called after each press, also when it led nowhere.</summary>
    [NotCopied] public ChangePageCallback? changePageCallback;

    public int currentPage { get; set; }

    public int maxPage { get; set; }

    public virtual void OnClick_FirstPage() => OnClick_SpecificPage(1);

    public virtual void OnClick_PrePage() => OnClick_SpecificPage(Math.Max(currentPage - 1, 1));

    public virtual void OnClick_NextPage() => OnClick_SpecificPage(Math.Min(currentPage + 1, maxPage));

    public virtual void OnClick_LastPage() => OnClick_SpecificPage(maxPage);

    public void OnClick_SpecificPage(int page)
    {
        currentPage = page;
        UpdateUI();
    }

    /// <summary>Shows the page without raising the change callback.</summary>
    public void SetPage(int currentPage, int maxPage)
    {
        this.currentPage = currentPage;
        this.maxPage = maxPage;
        ToggleButtonBehaviour();
    }

    public void UpdateUI()
    {
        changePageCallback?.Invoke(currentPage);
        ToggleButtonBehaviour();
    }

    public void ToggleButtonBehaviour()
    {
        var hasPages = maxPage > 1;
        pageText.Object.Active = hasPages;
        if (hasPages) pageText.Content = $"{currentPage}";
        firstPage.Active = prePage.Active = hasPages && currentPage >= 2;
        nextPage.Active = lastPage.Active = hasPages && currentPage < maxPage;
    }
}
