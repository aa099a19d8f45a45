using System.Globalization;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Teaches templates the words of the look: texts in the player's language, text styles, colours by name and sprites.</summary>
internal static class KitValues
{
    [TemplateValue]
    private static SKColor ReadColor(string text) => Palette.Parse(text);

    /// <summary>"@UICommonText/Cancel" is that text in the player's language; all else stands for itself.</summary>
    [TemplateValue]
    private static string ReadText(string text)
    {
        if (!text.StartsWith('@') || text.Split('/') is not [var category, var id]) return text;
        var found = Localizer.GetLocalization(category[1..], id);
        return found != "" ? found : throw new FormatException($"there is no text {text}");
    }

    [TemplateValue]
    private static Sprite ReadSprite(string name) =>
        GameSprites.Store.Has(name) ? GameSprites.Get(name) : throw new FormatException($"there is no sprite {name}");

    [TemplateValue]
    private static SoundClip ReadSound(string name) =>
        StaticDataGetter.FindAsset<SoundClip>("Audio/Sound", name) ?? throw new FormatException($"there is no sound {name}");

    /// <summary>A hero's name, or "Figure" for a skeleton whose pictures are set later.</summary>
    [TemplateValue]
    private static Skeleton ReadSkeleton(string name) =>
        name == FigureSkeletons.Unseen.Name ? FigureSkeletons.Unseen
        : FigureArt.Shared.Find(name) != null ? FigureSkeletons.Get(name) : throw new FormatException($"there is no hero {name}");

    /// <summary>A style's name, and a size where it differs: "heading", "heading 28".</summary>
    [TemplateValue]
    private static TextStyle ReadStyle(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        try
        {
            var style = TextStyles.Get(words[0]);
            return words.Length == 1 ? style : style with { Size = float.Parse(words[1], CultureInfo.InvariantCulture) };
        }
        catch (ArgumentException fault)
        {
            throw new FormatException(fault.Message);
        }
    }
}
