namespace ZarnGame.Ui;

/// <summary>Turns the pages of a list.</summary>
public interface IPageButton
{
    /// <summary>Counted from 1.</summary>
    int currentPage { get; set; }

    int maxPage { get; set; }

    void OnClick_FirstPage();

    void OnClick_PrePage();

    void OnClick_NextPage();

    void OnClick_LastPage();
}
