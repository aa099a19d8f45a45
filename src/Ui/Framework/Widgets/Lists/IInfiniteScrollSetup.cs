using Engine;

namespace ZarnGame.Ui;

/// <summary>Beside an <see cref="InfiniteScroll"/>: fills its rows when the list is built.</summary>
public interface IInfiniteScrollSetup
{
    /// <summary>All rows are there.</summary>
    void OnPostSetupItems();

    void OnUpdateItem(int itemCount, SceneObject obj);
}
