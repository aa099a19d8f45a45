using Engine;

namespace ZarnGame;

/// <summary>The sound that a control makes when it is pressed.</summary>
[NeedsRect]
public sealed class PressSound : Component, IPressHandler
{
    /// <summary>A file under content/sounds.</summary>
    public string Sound { get; set; } = "ButtonPress";

    public void OnPointerDown(PointerEvent e)
    {
        if (Object.GetComponent<Control>() is { IsInteractable: false }) return;
        var source = Object.GetComponent<AudioSource>();
        if (source == null) source = Object.AddComponent<AudioSource>();
        source.Clip = GameSounds.Library.Find(Sound);
        source.Play();
    }

    public void OnPointerUp(PointerEvent e) { }
}
