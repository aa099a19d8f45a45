using Engine;

namespace ZarnGame.Ui;

/// <summary>A button that shows one of several texts and opens a list to choose another.</summary>
public sealed class Dropdown : Component
{
    private const float OptionInset = 32;

    [Part] private Text caption = null!;
    [Part] private SceneObject list = null!;
    [Part] private Button optionPattern = null!;

    [NotCopied] private readonly List<Button> options = [];

    /// <summary>Raised when the player chooses an option.</summary>
    public ControlEvent<string> Changed { get; set; } = new();

    public string Selected { get => caption.Content; set => caption.Content = value; }

    [field: NotCopied]
    public List<string> Options { get; private set; } = [];

    /// <summary>-1 if the caption is none of the options.</summary>
    public int SelectedIndex => Options.IndexOf(Selected);

    /// <summary>Replaces the options and selects the first one.</summary>
    public void SetOptions(IReadOnlyList<string> texts)
    {
        options.ForEach(static option => Destroy(option.Object));
        options.Clear();
        Options = [.. texts];
        foreach (var text in texts)
        {
            var option = SceneObject.Instantiate(optionPattern, optionPattern.Transform.Parent);
            option.Object.GetComponentInChildren<Text>(includeInactive: true)!.Content = text;
            option.Click.Add(() => Choose(text));
            option.Object.Active = true;
            options.Add(option);
        }
        Selected = texts.Count > 0 ? texts[0] : "";
    }

    public void Toggle()
    {
        list.Active = !list.Active;
        foreach (var option in options) option.Object.Rect.Width = Object.Rect.Width - OptionInset;
    }

    protected override void OnFrame()
    {
        if (list.Active && World.Current.Input.TakeDown(Key.Escape)) list.Active = false;
    }

    private void Choose(string text)
    {
        Selected = text;
        list.Active = false;
        Changed.Invoke(text);
    }
}
