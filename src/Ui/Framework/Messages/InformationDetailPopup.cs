using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Explains something at length, with one thing to do about it.</summary>
public class InformationDetailPopup : UIPopupBase
{
    public Action? OnPressButtonCallback;
    [Part] public Text titleText = null!;
    [Part] public Text detailText = null!;

    public void InitWithComtent(Action? OnPressButtonCallback, string title, string content)
    {
        this.OnPressButtonCallback = OnPressButtonCallback;
        titleText.Content = title;
        detailText.Content = content;
    }

    /// <summary>The point that it grows from and shrinks to, as a share of the screen: where the button is that opened it.</summary>
    public void SetShrinkPivot(Vector2 pivot)
    {
        var rect = container!.Rect;
        rect.Pivot = pivot;
        rect.LocalPosition = new Vector3((pivot - new Vector2(0.5f)) * rect.Size, 0);
    }

    public void OnClick_PressButton() => this.CloseAndRun(OnPressButtonCallback);

    public void Onclick_Close() => this.CloseAndRun(null);

    protected internal override void ForgetCaller() => OnPressButtonCallback = null;
}
