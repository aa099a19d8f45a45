namespace Engine;

/// <summary>Something the player operates: it can be selected and switched off.</summary>
[NeedsRect]
public abstract class Control : Component
{
    [NotCopied]
    private bool selected;

    /// <summary>The control's own flag; see <see cref="IsInteractable"/>.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether it accepts input: it is active, and neither it nor an enclosing canvas group is non-interactable.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!Interactable || !IsActiveAndEnabled) return false;
            for (var at = Object; at is not null; at = at.Parent)
            {
                if (at.GetComponent<CanvasGroup>() is not { Enabled: true } group) continue;
                if (!group.Interactable) return false;
                if (group.IgnoresGroupsAbove) return true;
            }
            return true;
        }
    }

    public bool IsSelected => selected;

    internal void SetSelected(bool value)
    {
        selected = value;
        SelectionChanged();
    }

    /// <summary>Once per frame while it is selected, before anybody's frame step.</summary>
    internal virtual void StepSelected() { }

    private protected virtual void SelectionChanged() { }

    private protected override void ActivityChanged()
    {
        if (selected && !IsActiveAndEnabled) Pointer.Selected = null;
    }
}
