using Engine;

namespace ZarnGame.Ui;

/// <summary>The sound that a control makes when it is pressed.</summary>
[NeedsRect]
public sealed class PressSound : Component, IPressHandler
{
    /// <summary>A file under content/sounds.</summary>
    /// <exception cref="FormatException">There is none of that name.</exception>
    public string Sound
    {
        get;
        set => field = GameSounds.Library.Names.Contains(value) ? value : throw new FormatException($"there is no sound {value}");
    } = "ButtonPress";

    public void OnPointerDown(PointerEvent e)
    {
        if (Object.GetComponent<Control>() is not { IsInteractable: false }) AudioManager.Instance.PlaySound(Sound);
    }

    public void OnPointerUp(PointerEvent e) { }
}
