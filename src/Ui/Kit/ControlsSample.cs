/*
 * Builds thirty rows from a pattern and gives the controls small handlers that write what happened
 * into one text. The handlers for switches and numbers turn their value into words and pass it to
 * Say.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Says what its controls report.</summary>
public sealed class ControlsSample : Component
{
    private const int Rows = 30;

    [Part] public Text words = null!;
    [Part] public InputField field = null!;
    [Part] public Slider slider = null!;
    [Part] public ScrollView list = null!;
    [Part] public View note = null!;
    [Part] private readonly VerticalGroup rows = null!;
    [Part] private readonly SceneObject pattern = null!;

    protected override void OnCreated()
    {
        for (var i = 1; i <= Rows; i++)
        {
            var row = SceneObject.Instantiate(pattern, rows.Transform);
            // Inactive children are searched because the copy is switched on only after its text
            // is set.
            row.GetComponentInChildren<Text>(includeInactive: true)!.Content = $"Row {i}";
            row.Active = true;
        }
    }

    /// <summary>
    /// Escaped, so that the text is shown as it stands and not read as markup.
    /// </summary>
    private void Say(string what) => words.Content = Text.Escape(what);

    private void SayToggle(bool isOn) => Say(isOn ? "On" : "Off");

    private void SayNumber(float number) => Say($"{number}");

    private void ShowNote() => note.Show();
}
