using Engine;

namespace ZarnGame.Ui;

/// <summary>A message with one button. It is used again by others: fill it anew each time it is shown.</summary>
public class OneButtonPopUpPanel : UIPopupBase
{
    public Action? ButtonDel;
    [Part] public Text showText = null!;
    [Part] public Text btnText = null!;
    [Part] public ButtonAnimationComponent btn = null!;

    /// <summary>Off: the popup stays, and each press runs the action.</summary>
    public bool CloseWhenPress = true;

    public override bool AutoHideByBlackBackground => false;

    /// <param name="setBtnText">Empty for "OK".</param>
    public void InitPanel(string setText, string setBtnText = "")
    {
        SetText(setText);
        SetButtonText(setBtnText);
    }

    public void SetText(string setText) => showText.Content = setText;

    public void SetButtonText(string setBtnText) => btnText.Content = MessageTexts.CaptionOr(setBtnText);

    public virtual void Onclick_Button() => this.Answer(ButtonDel, CloseWhenPress);

    public override void OnPress_SmartphonePrev()
    {
        if (btn.interactable) Onclick_Button();
    }

    protected internal override void ForgetCaller()
    {
        ButtonDel = null;
        CloseWhenPress = true;
    }
}
