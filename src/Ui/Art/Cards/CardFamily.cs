/*
 * Keeps the fixed table of card families and draws their medals. Find turns a name into one of the
 * shared entries of All. CardArt paints its ground from the three colours, and CardPiece has
 * DrawMedal set the sign on the card's edge.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>What a card is about: the colours behind its art, and the sign on its medal.</summary>
public sealed record CardFamily(string Name, SKColor Center, SKColor Edge, SKColor Ground, string Sign)
{
    /// <summary>
    /// The names are the keys for Find, which takes the first match, so a second entry with the
    /// same name would never be found.
    /// </summary>
    public static readonly IReadOnlyList<CardFamily> All =
    [
        new("attack", new(0xFFFFD27A), new(0xFFFF6B4A), new(0xFFC4304A), "crossed-swords"),
        new("trap", new(0xFFE7B8FF), new(0xFF8A5BE0), new(0xFF5A35A8), "wolf-trap"),
        new("move", new(0xFFA8F0FF), new(0xFF3FA8F0), new(0xFF2B6FC4), "walking-boot"),
        new("build", new(0xFFC6F5A0), new(0xFF4FC07A), new(0xFF2C8A62), "hammer-nails"),
        new("money", new(0xFFFFF0A0), new(0xFFFFB53A), new(0xFFD97A1E), "coins"),
        new("status", new(0xFFFFC4E0), new(0xFFF06AA8), new(0xFFB23A86), "aura"),
        new("dice", new(0xFFBFE0FF), new(0xFF6A7BF0), new(0xFF4448B8), "dice-six-faces-five"),
        new("god", new(0xFFFFF3C4), new(0xFFF7C04A), new(0xFFC98A2A), "angel-wings"),
        new("secret", new(0xFFA48AF0), new(0xFF4B358F), new(0xFF2B1C5C), "domino-mask"),
        new("ice", new(0xFFE4FBFF), new(0xFF7FD0F5), new(0xFF4A94D0), "snowflake-2"),
    ];

    /// <summary>
    /// Compares names exactly, including case. An unknown name throws, so callers never receive
    /// null.
    /// </summary>
    public static CardFamily Find(string name) =>
        All.FirstOrDefault(family => family.Name == name) ?? throw new ArgumentException($"there is no card family \"{name}\".");

    /// <summary>The round sign of the family, as on filters and on the card's edge.</summary>
    public void DrawMedal(SKCanvas canvas, float x, float y, float radius, SKColor rim)
    {
        // Three discs, each smaller than the last: a radius of 20 gives ink to 24, the rim to 20
        // and the face to 17. The gradient's box is 34 wide, just the width of the face.
        canvas.FillCircle(x, y, radius * 1.2f, Palette.Ink);
        canvas.FillCircle(x, y, radius, rim);
        using (var face = Paints.Vertical(Rects.Around(x, y, radius * 1.7f), Ground.Lighter(.25f), Ground)) canvas.DrawCircle(x, y, radius * .85f, face);
        IconLibrary.DrawSign(canvas, Sign, x, y, radius * 1.15f, Palette.White);
    }
}
