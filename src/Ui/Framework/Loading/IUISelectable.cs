namespace ZarnGame.Ui;

/// <summary>Something of the interface that a selection can end with, see <see cref="UIUtility.SelectObj"/>.</summary>
public interface IUISelectable
{
    /// <summary>It was chosen since the last <see cref="ResetEvent"/>.</summary>
    bool IsSelected { get; }

    void ResetEvent();
}
