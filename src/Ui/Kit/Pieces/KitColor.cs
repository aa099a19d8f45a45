using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A colour family of buttons, ribbons and badges: the face from top to bottom, and the lip below it.</summary>
public sealed record KitColor(string Name, SKColor Top, SKColor Bottom, SKColor Lip)
{
    /// <summary>The one main action of a screen.</summary>
    public static readonly KitColor Gold = new("gold", new(0xFFFFE164), new(0xFFFFA928), new(0xFFC9641A));
    public static readonly KitColor Green = new("green", new(0xFF9BEA5A), new(0xFF3DBB4A), new(0xFF1E7D46));
    public static readonly KitColor Blue = new("blue", new(0xFF7CCBFF), new(0xFF3D8CF5), new(0xFF2455B8));
    public static readonly KitColor Red = new("red", new(0xFFFF8F86), new(0xFFF04458), new(0xFFA81F4A));
    /// <summary>The second seat of a party.</summary>
    public static readonly KitColor Pink = new("pink", new(0xFFFFA6E0), new(0xFFF553B9), new(0xFFAB2C7F));
    public static readonly KitColor Violet = new("violet", new(0xFFB79BFF), new(0xFF7B55E8), new(0xFF4A2DA3));
    public static readonly KitColor Night = new("night", new(0xFF6F58CC), new(0xFF4A3799), new(0xFF2A1C5C));
    public static readonly KitColor Paper = new("paper", new(0xFFFFFDF6), new(0xFFF6DFB4), new(0xFFC79B5E));
    /// <summary>Whatever cannot be used takes these colours.</summary>
    public static readonly KitColor Off = new("off", new(0xFFD3CDE3), new(0xFFA9A1C6), new(0xFF776E9A));

    public static readonly IReadOnlyList<KitColor> All = [Gold, Green, Blue, Red, Pink, Violet, Night, Paper, Off];

    /// <summary>Dark letters stand on light faces without an outline.</summary>
    public bool IsLight => this == Paper;

    /// <summary>Finds a family by the name that templates and art data use.</summary>
    public static KitColor Find(string name) =>
        All.FirstOrDefault(color => color.Name == name) ?? throw new ArgumentException($"there is no colour family \"{name}\".");
}
