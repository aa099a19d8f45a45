/*
 * Shows a text with three buttons, each of which closes the popup and runs its own delegate.
 * CloseAndRun starts the action without waiting for the popup to go, and skips it when the manager
 * closes nothing, as on a second press.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A choice among three things.</summary>
public class ThreeButtonPopUpPanel : UIPopupBase
{
    public Action? ButtonLeftDel;
    public Action? ButtonMiddleDel;
    public Action? ButtonRightDel;
    [Part] public Text showText = null!;
    [Part] public Text leftText = null!;
    [Part] public Text middleText = null!;
    [Part] public Text rightText = null!;
    [Part] public ButtonAnimationComponent btnL = null!;
    [Part] public ButtonAnimationComponent btnM = null!;
    [Part] public ButtonAnimationComponent btnR = null!;

    public override bool AutoHideByBlackBackground => false;

    public void SetText(string setText) => showText.Content = setText;

    /// <summary>
    /// ForgetCaller doesn't touch the captions, so a popup used again keeps the last ones until
    /// this is called.
    /// </summary>
    public void SetButtonTexts(string left, string middle, string right)
    {
        leftText.Content = left;
        middleText.Content = middle;
        rightText.Content = right;
    }

    public void Onclick_ButtonLeft() => this.CloseAndRun(ButtonLeftDel);

    public void Onclick_ButtonMiddle() => this.CloseAndRun(ButtonMiddleDel);

    public void Onclick_ButtonRight() => this.CloseAndRun(ButtonRightDel);

    /// <summary>
    /// Undoes a disabling of the left button that an earlier use may have left behind.
    /// </summary>
    public override void OnShow() => btnL.SetInteractableAndGrey(true);

    /// <summary>
    /// Otherwise a delegate that the next caller leaves unset would still run the last caller's
    /// action.
    /// </summary>
    protected internal override void ForgetCaller() => ButtonLeftDel = ButtonMiddleDel = ButtonRightDel = null;
}
