using Engine;

namespace ZarnGame.Ui;

/// <summary>A short text over a place of the board.</summary>
public class UITapShowText : UITapUnit
{
    [Part] public Text _text = null!;

    /// <summary>Brings the window, and takes it away again.</summary>
    [Part] public View _viewTween = null!;

    public override void SetUpInfo(IUITapInfo info)
    {
        if (info is not UITapShowTextInfo words) return;
        if (StagePlaces.TryGetOnCanvas(words.Position, out var place)) Transform.Position = place;
        Object.Rect.KeepInWindow();
        _text.Content = words.Text;
        _viewTween.Show();
    }

    protected override void OnFrame()
    {
        if (!_viewTween.Object.Active) Object.Active = false;
    }
}
