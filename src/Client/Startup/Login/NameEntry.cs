using Engine;

namespace ZarnGame.Client;

/// <summary>The input and the confirm button of the screens on which a new player chooses a name.</summary>
public class NameEntry : Component
{
    [Part] public InputField inputField = null!;
    [Part] public ButtonAnimationComponent confirmBtn = null!;
    [Part] public Text infoText = null!;

    /// <summary>Raised by the button and by Enter, while the name is valid.</summary>
    public ControlEvent Confirmed { get; set; } = new();

    /// <summary>Raised with 1 for a valid name and 0 otherwise, which is what tutorial steps wait for.</summary>
    public ControlEvent<int> StateChanged { get; set; } = new();

    private static int maxLetters => GameDefinitions.Instance.MAX_NAME_LENGTH;

    private bool IsValid => TypedText.IsVisible(inputField.Value) && inputField.Value.Length <= maxLetters;

    public void Init(string name)
    {
        infoText.Content = string.Format(Localizer.GetLocalization("UIEnterName", "Hint"), maxLetters);
        inputField.Limit = maxLetters;
        inputField.Propose(name);
        OnValueChange();
    }

    private void OnValueChange()
    {
        confirmBtn.SetInteractableAndGrey(IsValid);
        infoText.Object.Active = inputField.Value == "";
        StateChanged.Invoke(IsValid ? 1 : 0);
    }

    private void OnEditEnded()
    {
        if (inputField.EndedBy == EditEnd.Enter) Confirm();
    }

    private void Confirm()
    {
        if (IsValid) Confirmed.Invoke();
    }
}
