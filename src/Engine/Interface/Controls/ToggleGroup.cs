namespace Engine;

/// <summary>Of its toggles that are active, one at most is on.</summary>
public class ToggleGroup : Component
{
    [NotCopied]
    private readonly List<Toggle> toggles = [];

    /// <summary>Whether the player may switch off the active toggle. Otherwise one is always on, initially the first.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? Current => toggles.Find(static toggle => toggle.IsOn);

    protected internal override void OnStarted()
    {
        if (!AllowsNone && toggles.Count > 0 && Current is null) toggles[0].IsOn = true;
    }

    internal void Add(Toggle toggle)
    {
        if (toggles.Contains(toggle)) return;
        toggles.Add(toggle);
        if (toggle.IsOn) SwitchOffOthers(toggle);
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    /// <summary>It is the last one on and may not go off.</summary>
    internal bool MustKeep(Toggle toggle) =>
        !AllowsNone && IsActiveAndEnabled && toggle.IsActiveAndEnabled && !toggles.Exists(other => other.IsOn && !ReferenceEquals(other, toggle));

    internal void SwitchOffOthers(Toggle chosen)
    {
        if (!IsActiveAndEnabled || !chosen.IsActiveAndEnabled) return;
        foreach (var other in toggles.ToArray())
        {
            if (!ReferenceEquals(other, chosen)) other.IsOn = false;
        }
    }
}
