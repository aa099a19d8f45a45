using Engine;

namespace ZarnGame;

/// <summary>What is heard and seen at an event.</summary>
public sealed class SoundAudioData
{
    public string EventName { get; init; } = "";

    public string Name => EventName;

    /// <summary>The effect that the stage shows; none when empty.</summary>
    public string EffectName { get; init; } = "";

    public SoundClip? Audio { get; init; }

    /// <summary>Reads "Dice sound=DiceThrow effect=Dust".</summary>
    public static SoundAudioData Parse(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var values = new RecipeValues(RecipeValues.Parse(words.AsSpan(1)));
        var sound = values.Text("sound", "");
        SoundAudioData read = new()
        {
            EventName = words[0],
            EffectName = values.Text("effect", ""),
            Audio = sound == "" ? null : StaticDataGetter.FindAsset<SoundClip>("Audio/Sound", sound) ?? throw new FormatException($"there is no sound {sound}"),
        };
        values.RefuseRest();
        return read;
    }
}
