/*
 * Keeps one shared frame per rarity and makes the paint for its metal. CardPiece fills the lower
 * lip with Lip, lays the metal from Paint over it and takes Light for the medal's rim.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The frame that tells a card's rarity.</summary>
public sealed record CardFrame(string Name, SKColor Light, SKColor Main, SKColor Lip)
{
    public static readonly CardFrame Normal = new("normal", new(0xFFD5E0F2), new(0xFF8FA2C6), new(0xFF5A6A96));
    public static readonly CardFrame Rare = new("rare", new(0xFF8CDCFF), new(0xFF2F8CF0), new(0xFF1C4FAE));
    public static readonly CardFrame Epic = new("epic", new(0xFFE3A2FF), new(0xFF9A3FE8), new(0xFF5B1FA6));
    public static readonly CardFrame Character = new("character", new(0xFFFFE588), new(0xFFF7A325), new(0xFFB5600F));
    public static readonly CardFrame Legendary = new("legendary", new(0xFFFFD3A0), new(0xFFFF5C8A), new(0xFF8A2BE0));

    /// <summary>
    /// Must stay below the frames: static fields are set in the order they are written, and a list
    /// placed above them would hold nulls.
    /// </summary>
    public static readonly IReadOnlyList<CardFrame> All = [Normal, Rare, Epic, Character, Legendary];

    private static readonly SKColor[] Rainbow =
        [new(0xFFFFE27A), new(0xFFFF7A5C), new(0xFFFF4F9A), new(0xFF9A4BFF), new(0xFF3FB4FF), new(0xFF5FF0C0)];

    public static CardFrame Find(string name) =>
        All.FirstOrDefault(frame => frame.Name == name) ?? throw new ArgumentException($"there is no card frame \"{name}\".");

    /// <summary>
    /// The caller disposes the paint. Records compare by value, so an equal copy of Legendary gets
    /// the rainbow too, but one with a changed colour does not. Rainbow and its stops must keep
    /// equal counts.
    /// </summary>
    public SKPaint Paint(SKRect area) => this == Legendary
        ? Paints.Between(new(area.Left, area.Top), new(area.Right, area.Bottom), Rainbow, [0, .22f, .42f, .62f, .82f, 1])
        : Paints.Between(
            new(area.Left, area.Top), new(area.Left + area.Width * .3f, area.Bottom), [Light, Main, Main.Mix(Lip, .6f)], [0, .5f, 1]);
}
