/*
 * Keeps an on or off state that clicks, code and the group all change through IsOn, which updates
 * the mark, has the group switch off the others and then reports. The toggle is listed in its
 * group only while it is active.
 */
namespace Engine;

/// <summary>On or off. A change by code is reported like one by the player.</summary>
public class Toggle : PressedControl
{
    private bool isOn;
    private SceneObject? mark;
    private ToggleGroup? group;

    public ControlEvent<bool> Changed { get; set; } = new();

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value || (!value && group != null && group.MustKeep(this))) return;
            // Must be set before the group is called: the others may go off only because MustKeep
            // already finds this one on. Their changes are reported before this one.
            isOn = value;
            ShowState();
            if (value && group != null) group.SwitchOffOthers(this);
            Changed.Invoke(value);
        }
    }

    /// <summary>Seen only while the toggle is on.</summary>
    public SceneObject? Mark
    {
        get => mark;
        set
        {
            mark = value;
            ShowState();
        }
    }

    public ToggleGroup? Group
    {
        get => group;
        set
        {
            if (group != null) group.Remove(this);
            group = value;
            // Joining while on switches the others off.
            if (group != null && IsActiveAndEnabled) group.Add(this);
        }
    }

    private protected override void Clicked() => IsOn = !isOn;

    private protected override void ActivityChanged()
    {
        base.ActivityChanged();
        ShowState();
        if (group == null) return;
        if (IsActiveAndEnabled) group.Add(this);
        else group.Remove(this);
    }

    private void ShowState()
    {
        if (mark != null) mark.Active = isOn;
    }
}
