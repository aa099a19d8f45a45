using Engine;

namespace ZarnGame;

/// <summary>A button that shows one of several texts and opens a list to choose another.</summary>
public sealed class Dropdown : Component
{
    [Part] private Text caption = null!;
    [Part] private SceneObject list = null!;
    [Part] private Button optionPattern = null!;

    [NotCopied] private readonly List<Button> options = [];

    /// <summary>Raised when the player chooses an option.</summary>
    public ControlEvent<string> Changed { get; set; } = new();

    public string Selected { get => caption.Content; set => caption.Content = value; }

    /// <summary>Replaces the options and selects the first one.</summary>
    public void SetOptions(IReadOnlyList<string> texts)
    {
        options.ForEach(static option => Destroy(option.Object));
        options.Clear();
        foreach (string text in texts)
        {
            var option = SceneObject.Instantiate(optionPattern, optionPattern.Transform.Parent);
            option.Object.GetComponentInChildren<Text>(includeInactive: true)!.Content = text;
            option.Click.Add(() => Choose(text));
            option.Object.Active = true;
            options.Add(option);
        }
        Selected = texts.Count > 0 ? texts[0] : "";
    }

    public void Toggle() => list.Active = !list.Active;

    protected override void OnFrame()
    {
        if (list.Active && World.Current.Input.WentDown(Key.Escape)) list.Active = false;
    }

    private void Choose(string text)
    {
        (Selected, list.Active) = (text, false);
        Changed.Invoke(text);
    }
}
