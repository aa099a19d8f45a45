namespace Engine;

/// <summary>The names of notes: a letter, and perhaps # or b.</summary>
internal static class PitchNames
{
    private const string Letters = "C D EF G A B";

    /// <summary>Semitones above C, for a text that begins with a note's name; -1 for Cb, 12 for B#.</summary>
    /// <param name="rest">What follows the name.</param>
    /// <returns><c>null</c> if the text begins otherwise.</returns>
    public static int? FindStep(string text, out string rest)
    {
        rest = "";
        if (text == "" || text[0] == ' ' || Letters.IndexOf(text[0]) is not (>= 0 and var step)) return null;
        var sign = text.Length < 2 ? 0 : text[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        rest = text[(sign == 0 ? 1 : 2)..];
        return step + sign;
    }
}
