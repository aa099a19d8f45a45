namespace ZarnGame;

/// <summary>How a character takes an event: what it says and does.</summary>
public sealed class AudioFaceData
{
    /// <summary>A <see cref="CharacterEvent"/>'s name.</summary>
    public string EventName { get; init; } = "";

    public string AudioName { get; init; } = "";

    /// <summary>The text of its speech bubble.</summary>
    public int TextId { get; init; }

    /// <summary>The sound and the effect of the event itself.</summary>
    public TriggerEvent triggerEvent { get; init; } = TriggerEvent.NONE;

    /// <summary>Reads "CardNuke says=Cry text=3 trigger=BigBoom".</summary>
    public static AudioFaceData Parse(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var values = new RecipeValues(RecipeValues.Parse(words.AsSpan(1)));
        AudioFaceData read = new()
        {
            EventName = $"{Member<CharacterEvent>(words[0])}",
            AudioName = values.Text("says", ""),
            TextId = (int)values.Number("text", 0),
            triggerEvent = Member<TriggerEvent>(values.Text("trigger", $"{TriggerEvent.NONE}")),
        };
        values.RefuseRest();
        return read;
    }

    private static T Member<T>(string name) where T : struct, Enum =>
        Enum.TryParse<T>(name, out var member) ? member : throw new FormatException($"\"{name}\" is no {typeof(T).Name}");
}
