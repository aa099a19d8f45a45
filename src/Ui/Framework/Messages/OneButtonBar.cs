using Engine;

namespace ZarnGame.Ui;

/// <summary>A message with one button that nothing clears away, for alerts about the connection.</summary>
public class OneButtonBar : UIBarBase
{
    public Action? ButtonDel;
    [Part] public Text showText = null!;
    [Part] public Text btnText = null!;
    [Part] public ButtonAnimationComponent btn = null!;
    public bool CloseWhenPress = true;

    public override bool isVeryImportant => true;

    public void InitPanel(string setText, string setBtnText = "")
    {
        SetText(setText);
        SetButtonText(setBtnText);
    }

    public void SetText(string setText) => showText.Content = setText;

    /// <param name="setBtnText">Empty for "OK".</param>
    public void SetButtonText(string setBtnText) => btnText.Content = MessageTexts.CaptionOr(setBtnText);

    public virtual void Onclick_Button()
    {
        if (CloseWhenPress) OverlapUIManager.Instance.HideBar<OneButtonBar>(ButtonDel);
        else ButtonDel?.Invoke();
    }

    /// <summary>It opens by itself at any time.</summary>
    public override void OnShow() => IgnoreFirstPresses();

    /// <summary>Escape presses the button. While the bar closes, too, nothing behind it gets the key.</summary>
    protected override void OnFrame()
    {
        if (IsShow && Object.World.Input.TakeDown(Key.Escape) && IsNoticed) Onclick_Button();
    }

    protected internal override void ForgetCaller()
    {
        ButtonDel = null;
        CloseWhenPress = true;
    }
}
