/*
 * Opens the sound library and the heroes' voices at their first use and hands out the same two
 * objects from then on.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>The sounds under content/sounds.</summary>
public static class GameSounds
{
    private static readonly Lazy<SoundLibrary> Shared = new(static () => new(ArtFiles.Path("sounds")));
    private static readonly Lazy<HeroVoices> SharedVoices = new(static () => new(ArtFiles.Path("sounds", "Heroes.voices")));

    public static SoundLibrary Library => Shared.Value;

    public static HeroVoices Voices => SharedVoices.Value;
}
