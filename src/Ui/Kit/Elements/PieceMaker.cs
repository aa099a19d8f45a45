using System.Collections.Concurrent;

namespace ZarnGame.Ui;

/// <summary>Makes a piece of the kit at the size and in the state that an interface element has just now.</summary>
public delegate KitPiece PieceMaker(float width, float height, PressState state);

/// <summary>The pieces that templates name, written like <c>button color=gold</c> or <c>paper radius=40 lip=12</c>.</summary>
public static class PieceMakers
{
    private static readonly IReadOnlyDictionary<string, Func<RecipeValues, PieceMaker>> Known = ScreenAssemblies
        .MarkedMethods<TemplatePieceAttribute>().ToDictionary(found => found.Mark.Name, found => found.Method.CreateDelegate<Func<RecipeValues, PieceMaker>>());

    // Worlds on several threads read templates at once.
    private static readonly ConcurrentDictionary<string, PieceMaker> Parsed = new();

    /// <summary>Reads a piece as templates write it.</summary>
    /// <exception cref="FormatException">There is no such piece, or it has no such value.</exception>
    public static PieceMaker Parse(string text)
    {
        if (Parsed.TryGetValue(text, out var known)) return known;
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || !Known.TryGetValue(words[0], out var read))
        {
            throw new FormatException($"there is no piece \"{text}\"; there are {string.Join(", ", Known.Keys)}");
        }
        RecipeValues values = new(RecipeValues.Parse(words.AsSpan(1)));
        var maker = read(values);
        values.RefuseRest();
        return Parsed[text] = maker;
    }
}
