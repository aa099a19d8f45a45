using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The colours of the look. A colour that two drawings share has its name here.</summary>
public static class Palette
{
    /// <summary>Every outline, shadow and dimming. Nothing in the game is shaded black or grey.</summary>
    public static readonly SKColor Ink = new(0x2B, 0x1A, 0x4F);
    public static readonly SKColor White = SKColors.White;

    // Texts on paper.
    public static readonly SKColor Text = new(0x3A, 0x25, 0x63);
    public static readonly SKColor Body = new(0x5A, 0x44, 0x78);
    public static readonly SKColor Hint = new(0x7A, 0x66, 0x99);

    // Plates over scenes, from the deepest.
    public static readonly SKColor Night9 = new(0x1C, 0x12, 0x40);
    public static readonly SKColor Night8 = new(0x2A, 0x1C, 0x5C);
    public static readonly SKColor Night7 = new(0x39, 0x28, 0x73);
    public static readonly SKColor Night6 = new(0x56, 0x41, 0x9F);
    public static readonly SKColor Night4 = new(0xA5, 0x94, 0xF2);
    public static readonly SKColor Lilac = new(0xC9, 0xB8, 0xFF);
    /// <summary>Quiet text on night plates.</summary>
    public static readonly SKColor Mist = new(0xE3, 0xD8, 0xFF);

    public static readonly SKColor Paper = new(0xFF, 0xFC, 0xF3);
    public static readonly SKColor PaperLow = new(0xFD, 0xEF, 0xD3);
    public static readonly SKColor PaperLip = new(0xDD, 0xB9, 0x80);
    public static readonly SKColor Well = new(0xF3, 0xDF, 0xB8);

    // Sides only: names, life bars, bases, roofs.
    public static readonly SKColor Own = new(0x56, 0xAD, 0xFF);
    public static readonly SKColor Enemy = new(0xFF, 0x56, 0x56);

    public static readonly SKColor Good = new(0x2F, 0xA6, 0x4B);
    public static readonly SKColor Bad = new(0xE8, 0x28, 0x3F);
    public static readonly SKColor Gold = new(0xFF, 0xC5, 0x3D);
    public static readonly SKColor Mana = new(0x22, 0xCF, 0xE6);
    public static readonly SKColor Life = new(0xFF, 0x5C, 0x7C);
    /// <summary>Something is complete: a full bar, enough card pieces.</summary>
    public static readonly SKColor Full = new(0x5F, 0xD3, 0x5A);

    private static readonly Dictionary<string, SKColor> Named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["ink"] = Ink,
        ["text"] = Text,
        ["body"] = Body,
        ["hint"] = Hint,
        ["lilac"] = Lilac,
        ["mist"] = Mist,
        ["own"] = Own,
        ["enemy"] = Enemy,
        ["good"] = Good,
        ["bad"] = Bad,
        ["gold"] = Gold,
        ["mana"] = Mana,
        ["life"] = Life,
    };

    /// <summary>A colour as templates and art data write it: a name of the look, or # and hex digits.</summary>
    public static SKColor Parse(string text) => Named.TryGetValue(text, out var color) || TextColor.TryParse(text, out color)
        ? color
        : throw new FormatException($"\"{text}\" is no colour");
}
