using System.Globalization;
using Engine;

namespace ZarnGame.Ui;

/// <summary>How to draw one sprite, as a line of a recipe file says it.</summary>
/// <param name="name">The sprite's folder and name: "Sprite/CardUISprite/Nuke".</param>
/// <param name="shared">What all sprites of the family start with.</param>
/// <param name="own">What the sprite's line says.</param>
public sealed class SpriteRecipe(
    string name, string file, int line, IReadOnlyDictionary<string, string> shared, IReadOnlyDictionary<string, string> own)
{
    public const string FootKey = "foot";
    public const string HeroKey = "hero";

    private const string PlateKey = "plate";
    private const string DetailKey = "detail";

    public string Name => name;

    public string Plate => own.GetValueOrDefault(PlateKey) ?? shared.GetValueOrDefault(PlateKey, "icon");

    /// <summary>All that the picture depends on, in one text.</summary>
    public string Content { get; } = string.Join(
        ' ', shared.Keys.Union(own.Keys).Order(StringComparer.Ordinal).Select(key => $"{key}={own.GetValueOrDefault(key) ?? shared[key]}"))
        + (own.ContainsKey(HeroKey) ? $" {FigureArt.Shared.Stamp}" : "");

    /// <summary>
    /// How many pixels the picture has for each unit of the interface: two, so that it stays sharp on screens with
    /// twice the reference resolution, or one for what is large and soft.
    /// </summary>
    public float Detail => (own.GetValueOrDefault(DetailKey) ?? shared.GetValueOrDefault(DetailKey)) == "1" ? 1 : 2;

    /// <summary>
    /// For sprites that stand on the stage: how far the place that they stand on lies above the picture's lower edge.
    /// </summary>
    public float? Foot =>
        float.TryParse(own.GetValueOrDefault(FootKey) ?? shared.GetValueOrDefault(FootKey), CultureInfo.InvariantCulture, out var foot) ? foot : null;

    public TemplateFault Fault(string text) => new(file, line, text);

    /// <summary>Makes the drawing, or tells what is wrong.</summary>
    public KitPiece? TryBuild(out TemplateFault? fault)
    {
        try
        {
            RecipeValues values = new(shared, own);
            var piece = SpritePlates.Build(values.Text(PlateKey, Plate), values);
            values.Text(DetailKey, "");
            values.RefuseRest();
            fault = null;
            return piece;
        }
        catch (FormatException wrong)
        {
            fault = Fault(wrong.Message);
            return null;
        }
    }
}
