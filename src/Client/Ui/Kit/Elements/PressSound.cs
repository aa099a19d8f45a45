using Engine;

namespace ZarnGame;

/// <summary>The sound that a control makes when it is pressed.</summary>
[NeedsRect]
public sealed class PressSound : Component, IPressHandler
{
    private static readonly Lazy<SoundLibrary> Sounds = new(() => new(ArtFiles.Path("sounds")));

    /// <summary>A file under content/sounds.</summary>
    public string Sound { get; set; } = "ButtonPress";

    public void OnPointerDown(PointerEvent e)
    {
        if (Object.GetComponent<Control>() is { IsInteractable: false }) return;
        var source = Object.GetComponent<AudioSource>();
        if (source == null) source = Object.AddComponent<AudioSource>();
        source.Clip = Sounds.Value.Find(Sound);
        source.Play();
    }

    public void OnPointerUp(PointerEvent e) { }
}
