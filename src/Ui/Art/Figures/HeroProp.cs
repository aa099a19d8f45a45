using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>What a hero holds: an icon, how large, and how the hand takes it.</summary>
/// <param name="Place">The icon's middle, seen from the hand's.</param>
internal sealed record HeroProp(ArtIcon Icon, float Size, SKPoint Place, bool InFist, float Degrees, bool Mirrored, bool OnStick)
{
    /// <summary>Reads "dagger,84,handle,180": the icon, its size, the grip, its turn, and perhaps "mirrored".</summary>
    public static HeroProp Parse(string text)
    {
        var words = text.Split(',');
        var icon = ArtIcon.Parse(words[0]);
        if (!icon.Exists) throw new FormatException($"there is no icon \"{icon}\"");
        var size = words.Length > 1 ? Number(words[1]) : 80;
        var grip = words.Length > 2 && !IsNumber(words[2]) ? words[2] : "palm";
        var degrees = words.Skip(2).Where(IsNumber).Select(Number).FirstOrDefault();
        var place = grip switch
        {
            "palm" => new SKPoint(size * .1f, -size * .44f - 4),
            // The lower left corner of most tools is their handle's end.
            "handle" => new SKPoint(size * .27f, -size * .27f),
            "stick" => new SKPoint(0, -size / 2),
            _ => throw new FormatException($"there is no grip \"{grip}\", but palm, handle and stick"),
        };
        return new(icon, size, place, grip != "palm", degrees, words[^1] == "mirrored", grip == "stick");

        static bool IsNumber(string word) => float.TryParse(word, System.Globalization.CultureInfo.InvariantCulture, out _);

        static float Number(string word) => float.TryParse(word, System.Globalization.CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"\"{word}\" is no number");
    }
}
