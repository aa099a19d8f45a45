using Engine;

namespace ZarnGame.Ui;

/// <summary>A two-button popup whose box grows with its text.</summary>
public class TwoButtonScalablePopUpPanel : TwoButtonPopUpPanel
{
    [Part] public RectTransform trToUpdate = null!;

    /// <summary>For this showing only.</summary>
    public void SetShouldAutoClose(bool shouldAutoClose) => this.shouldAutoClose = shouldAutoClose;

    public override void SetText(string setText)
    {
        base.SetText(setText);
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(trToUpdate);
    }
}
