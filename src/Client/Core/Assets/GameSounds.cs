/*
 * Opens the sound library on first access and returns that same instance afterwards.
 */
using Engine;

namespace ZarnGame;

/// <summary>The sounds under content/sounds.</summary>
public static class GameSounds
{
    private static readonly Lazy<SoundLibrary> Shared = new(static () => new(ArtFiles.Path("sounds")));

    public static SoundLibrary Library => Shared.Value;
}
