using Engine;

namespace ZarnGame.Client;

/// <summary>A popup that edits one short text. The confirm button and Enter work while something of the text is seen and it isn't too long.</summary>
public abstract class TextEditPopup : UIPopupBase
{
    protected const string s_UIChangeName = "UIChangeName";

    [Part] public InputField inputField = null!;
    [Part] public ButtonAnimationComponent confirmBtn = null!;
    [Part] public Text infoText = null!;

    [NotCopied] public int maxLetters;
    [NotCopied] private Action<string>? confirm;

    public override void OnShowOver()
    {
        base.OnShowOver();
        inputField.Focus();
    }

    public void OnValueChange(string text)
    {
        var isValid = TypedText.IsVisible(text) && text.Length <= maxLetters;
        confirmBtn.SetInteractableAndGrey(isValid);
        popupState = isValid ? 1 : 0;
    }

    public void Onclick_ConfirmButton()
    {
        if (IsOpen && confirmBtn.interactable) confirm?.Invoke(inputField.Value);
    }

    public void Onclick_CancelButton() => Screens.ClosePopupDirectly(GetType());

    protected override void ForgetCaller() => confirm = null;

    protected override void OnCreated()
    {
        inputField.Changed.Add(OnValueChange);
        inputField.EditEnded.Add(_ =>
        {
            if (inputField.EndedBy == EditEnd.Enter) Onclick_ConfirmButton();
        });
    }

    /// <typeparam name="TRequest">What <paramref name="onConfirm"/> sends. A second click does nothing until it is answered.</typeparam>
    protected void Edit<TRequest>(string text, int letterLimit, Action<string> onConfirm) where TRequest : RequestBase
    {
        maxLetters = letterLimit;
        inputField.Limit = letterLimit;
        confirm = value =>
        {
            if (!ConnectionController.Instance.IsAnswerDue<TRequest>()) onConfirm(value);
        };
        infoText.Content = string.Format(Localizer.GetLocalization(s_UIChangeName, "LetterLimit"), letterLimit);
        inputField.Value = text;
        OnValueChange(inputField.Value);
    }
}
