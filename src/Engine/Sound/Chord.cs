namespace Engine;

/// <summary>A chord by its usual name, such as F, Bbmaj7, Dm7, Csus4 or F/A. Its notes can be taken in any octave.</summary>
internal sealed class Chord
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7],
        ["dim"] = [0, 3, 6],
        ["aug"] = [0, 4, 8],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["7sus4"] = [0, 5, 7, 10],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim7"] = [0, 3, 6, 9],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["9"] = [0, 2, 4, 10],
        ["m9"] = [0, 2, 3, 10],
        ["maj9"] = [0, 2, 4, 11],
    };

    private readonly int bass, fifth;
    private readonly int[] tones;

    private Chord(int root, int bass, int[] steps)
    {
        this.bass = bass;
        fifth = root + steps.FirstOrDefault(static step => step is 6 or 7 or 8, 7);
        tones = [.. steps.Select(step => (root + step) % 12).Order()];
    }

    /// <summary>Returns <c>null</c> if there is no such chord.</summary>
    public static Chord? Find(string name)
    {
        var slash = name.IndexOf('/');
        var upper = slash < 0 ? name : name[..slash];
        if (PitchNames.FindStep(upper, out var kind) is not { } root || !Kinds.TryGetValue(kind, out var steps)) return null;
        if (slash < 0) return new Chord(root, root, steps);
        return PitchNames.FindStep(name[(slash + 1)..], out var rest) is { } bass && rest == "" ? new Chord(root, bass, steps) : null;
    }

    /// <summary>
    /// The note that a word asks for, at or above the lowest: "1" is the chord's first there, "2" the next one and so on,
    /// "r" the root or the bass behind the stroke, "R" the same an octave higher, "q" the fifth.
    /// </summary>
    /// <returns><c>null</c> if the word is no such note.</returns>
    public float? Find(string word, float lowest) => word switch
    {
        "r" => AtOrAbove(bass, lowest),
        "R" => AtOrAbove(bass, lowest) + 12,
        "q" => AtOrAbove(fifth, lowest),
        [>= '1' and <= '9'] => Tone(word[0] - '1', lowest),
        _ => null,
    };

    private float Tone(int index, float lowest) =>
        tones.Select(tone => AtOrAbove(tone, lowest)).Order().ElementAt(index % tones.Length) + 12 * (index / tones.Length);

    private static float AtOrAbove(int step, float lowest) => step + 12 * MathF.Ceiling((lowest - step) / 12);
}
