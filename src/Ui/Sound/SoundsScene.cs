/*
 * Adds one step for each name in the sound library and lets a single audio source serve them all,
 * so each step's clip replaces the one before.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Plays every sound of the game, one a step.</summary>
public sealed class SoundsScene : Scene
{
    protected override void Build()
    {
        var source = Canvas.Object.AddComponent<AudioSource>();
        var sounds = new SoundLibrary(ArtFiles.Path("sounds"));
        foreach (var name in sounds.Names)
        {
            Step(name, () =>
            {
                // Looked up when the step runs, not while the scene is built.
                source.Clip = sounds.Find(name);
                source.Play();
            });
        }
        Draw(canvas => canvas.Clear(Palette.Night7));
        Draw(canvas => canvas.DrawLineCentered("Page Down plays the next sound", 960, 540, TextStyles.Title));
    }
}
