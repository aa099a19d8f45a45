using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The text styles of the look, by the names that templates use. Sizes can be changed with <c>with</c>.</summary>
public static class TextStyles
{
    private static readonly SKColor BottomGold = new(0xFFFFE48A);

    /// <summary>One big word over a scene: "Victory!"</summary>
    public static readonly TextStyle Display = Outlined(700, 72, .1f, .06f) with { BottomColor = BottomGold };
    public static readonly TextStyle Title = Outlined(700, 46, .1f, .06f);
    /// <summary>Captions; their size follows the button's height.</summary>
    public static readonly TextStyle Button = Outlined(700, 32, .1f, .06f);
    public static readonly TextStyle Hud = Outlined(600, 26, .11f, 0);

    /// <summary>A word that lies on a scene without a plate, as the labels of features do.</summary>
    public static readonly TextStyle Scene = Outlined(600, 25, .14f, .08f);
    public static readonly TextStyle Tag = Outlined(700, 23, .1f, 0);
    /// <summary>Small numbers on red, night and ink.</summary>
    public static readonly TextStyle Count = Plain(700, 22, Palette.White);

    public static readonly TextStyle Heading = Plain(700, 32, Palette.Text);
    public static readonly TextStyle Label = Plain(600, 24, Palette.Text);
    public static readonly TextStyle Body = Plain(500, 26, Palette.Body) with { LineHeight = 36f / 26 };
    public static readonly TextStyle Hint = Plain(500, 22, Palette.Hint);

    // Numbers over the board.
    public static readonly TextStyle Damage = Number(new(0xFFFFD0C0), new(0xFFFF3B4E));
    public static readonly TextStyle Heal = Number(new(0xFFE8FFC0), new(0xFF3DCB6A));
    public static readonly TextStyle ManaGain = Number(new(0xFFD8FFFF), Palette.Mana);
    /// <summary>Steps left, thrown pips.</summary>
    public static readonly TextStyle Steps = Number(new(0xFFD9FF8A), new(0xFF4FCB4A));

    private static readonly Dictionary<string, TextStyle> Named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["display"] = Display,
        ["title"] = Title,
        ["button"] = Button,
        ["hud"] = Hud,
        ["scene"] = Scene,
        ["tag"] = Tag,
        ["count"] = Count,
        ["heading"] = Heading,
        ["label"] = Label,
        ["body"] = Body,
        ["hint"] = Hint,
        ["damage"] = Damage,
        ["heal"] = Heal,
        ["mana"] = ManaGain,
        ["steps"] = Steps,
    };

    /// <summary>The style of that name; an unknown one throws.</summary>
    public static TextStyle Get(string name) => Named.TryGetValue(name, out var style)
        ? style
        : throw new ArgumentException($"there is no text style \"{name}\"; there are {string.Join(", ", Named.Keys)}");

    private static TextStyle Plain(int weight, float size, SKColor color) => new()
    {
        Weight = weight,
        Size = size,
        Color = color,
        OutlineColor = Palette.Ink,
        ShadowColor = Palette.Ink,
    };

    private static TextStyle Outlined(int weight, float size, float outline, float shadow) =>
        Plain(weight, size, Palette.White) with { Outline = outline, Shadow = shadow };

    private static TextStyle Number(SKColor top, SKColor bottom) =>
        Outlined(700, 60, .1f, .06f) with { Color = top, BottomColor = bottom };
}
