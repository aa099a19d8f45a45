using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>How texts of one class look in one language.</summary>
public class LanguageTextSetting : Component
{
    public string languageName = "";
    public string font = "";
    public float fontSize = 26;

    /// <summary>From 100, thin, to 900.</summary>
    public int fontStyle = 500;

    /// <summary>The text shrinks down to <see cref="minSize"/> to fit.</summary>
    public bool bestFit;
    public float minSize = 18;

    /// <summary>With best fit, the size to begin with.</summary>
    public float maxSize = 26;
    public Alignment alignment;
    public bool obeysTags = true;
    public bool wraps = true;
    public bool cuts;

    /// <summary>From one base line to the next, in sizes; 0 takes the font's own.</summary>
    public float lineSpacing;
    public SKColor textColor = Palette.Body;
    public bool EnableLetterSpacing;

    /// <summary>In sizes.</summary>
    public float letterSpacing;
    public bool EnableOutlineAndShadow;
    public SKColor OutlineColor = Palette.Ink;
    public float OutlineWidth;
    public SKColor ShadowColor = Palette.Ink;
    public float ShadowOffsetX;
    public float ShadowOffsetY;
}
