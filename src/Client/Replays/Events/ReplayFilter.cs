/*
 * Keeps one toggle of a row switched on and reports changes. A click arrives in OnToggled and goes
 * on to Choose, which also serves callers and calls back even if the choice is the same.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of buttons of which one is chosen.</summary>
[NeedsRect]
public class ReplayFilter : Component
{
    [Part] public Toggle togglePrefab = null!;

    [NotCopied] private readonly List<Toggle> toggles = [];
    [NotCopied] private Action? onChosen;

    [field: NotCopied]
    public int Chosen { get; private set; }

    /// <summary>Starts at the first choice, without telling.</summary>
    public void Init(IReadOnlyList<string> captions, Action chosen)
    {
        var known = toggles.Count;
        toggles.Fill(togglePrefab, captions, static (toggle, caption) =>
        {
            foreach (var text in toggle.Object.GetComponentsInChildren<Text>(includeInactive: true)) text.Content = caption;
        });
        // Toggles from an earlier Init already have their handler; a second one would answer each
        // click twice.
        foreach (var (index, toggle) in toggles.Index().Skip(known)) toggle.Changed.Add(isOn => OnToggled(index, isOn));
        onChosen = null;
        Choose(0);
        onChosen = chosen;
    }

    public void Choose(int choice)
    {
        // Set before the toggles, so that handlers set off by the loop find nothing to do.
        Chosen = choice;
        foreach (var (index, toggle) in toggles.Index()) toggle.IsOn = index == choice;
        onChosen?.Invoke();
    }

    private void OnToggled(int index, bool isOn)
    {
        if (isOn && index != Chosen) Choose(index);
        else if (!isOn && index == Chosen) toggles[index].IsOn = true;
    }
}
