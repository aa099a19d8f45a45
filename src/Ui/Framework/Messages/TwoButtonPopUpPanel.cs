using Engine;

namespace ZarnGame.Ui;

/// <summary>A question. The right button confirms, the left one cancels.</summary>
public class TwoButtonPopUpPanel : UIPopupBase
{
    /// <summary>Off: the popup stays when a button is pressed.</summary>
    public bool shouldAutoClose = true;
    public Action? ButtonLeftDel;
    public Action? ButtonRightDel;
    [Part] public Text showText = null!;
    [Part] public Text leftText = null!;
    [Part] public Text rightText = null!;
    [Part] public ButtonAnimationComponent btnL = null!;
    [Part] public ButtonAnimationComponent btnR = null!;
    [NotCopied] private bool canHideByBlackBackground;

    /// <summary>As the template has them, in the player's language.</summary>
    [NotCopied] private (string Left, string Right) defaultTexts;

    /// <summary>The captions are those of a use that has ended. They are still seen on its way out.</summary>
    [NotCopied] private bool hasOldTexts;

    /// <summary>A permission counts for one press beside the popup.</summary>
    public override bool AutoHideByBlackBackground
    {
        get
        {
            var can = canHideByBlackBackground;
            canHideByBlackBackground = false;
            return can;
        }
        set => canHideByBlackBackground = value;
    }

    public void SetCanHideByBlackBackground(bool can) => canHideByBlackBackground = can;

    public virtual void SetText(string setText) => showText.Content = setText;

    public void SetTwoButtonText(string textLeft, string textRight)
    {
        hasOldTexts = false;
        leftText.Content = textLeft;
        rightText.Content = textRight;
    }

    public void ResetTwoButtonText() => SetTwoButtonText(defaultTexts.Left, defaultTexts.Right);

    public virtual void Onclick_ButtonLeft() => this.Answer(ButtonLeftDel, shouldAutoClose);

    public virtual void Onclick_ButtonRight() => this.Answer(ButtonRightDel, shouldAutoClose);

    public override void OnShow()
    {
        if (hasOldTexts) ResetTwoButtonText();
        IgnorePressesUntilPause();
    }

    protected internal override void ForgetCaller()
    {
        ButtonLeftDel = null;
        ButtonRightDel = null;
        shouldAutoClose = true;
        canHideByBlackBackground = false;
        btnL.SetInteractableAndGrey(true);
        btnR.SetInteractableAndGrey(true);
        hasOldTexts = true;
    }

    protected override void OnCreated() => defaultTexts = (leftText.Content, rightText.Content);
}
