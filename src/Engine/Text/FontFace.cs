using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine;

/// <summary>One font file of a family. It is opened when the first text needs it.</summary>
internal sealed class FontFace(string family, int weight, string file, CharacterRanges? ranges)
{
    private const int BoldWeight = 600;

    private SKTypeface? typeface;
    private SKFont? probe;
    private Font? shaper;
    private bool opened;
    private bool isThin;

    /// <summary>A font of the device, which is open already. Thin letters are drawn bolder, like the game's own.</summary>
    public FontFace(SKTypeface typeface) : this(typeface.FamilyName, typeface.FontWeight, "", null)
    {
        opened = true;
        isThin = typeface.FontWeight < BoldWeight;
        Use(typeface);
    }

    public string Family => family;

    public int Weight => weight;

    public string File => file;

    public bool IsOpen => typeface is not null;

    /// <summary>Windows can't open these, so they are refused on every system: no text shall look different there.</summary>
    private bool IsWebFont => Path.GetExtension(file).StartsWith(".woff", StringComparison.OrdinalIgnoreCase);

    /// <summary>Height of the letters above and below the base line, and of capitals, as shares of the size.</summary>
    public float Ascent { get; private set; } = 0.95f;

    public float Descent { get; private set; } = 0.25f;

    public float CapHeight { get; private set; } = 0.7f;

    public Font Shaper => shaper!;

    /// <summary>Whether the file is meant for a character and has it; opens the file only if it may.</summary>
    public bool Has(int codePoint) =>
        (ranges is null || ranges.Contains(codePoint)) && Open() && probe!.ContainsGlyph(codePoint);

    public bool Open()
    {
        if (opened) return typeface is not null;
        opened = true;
        if (!IsWebFont && System.IO.File.Exists(file) && SKTypeface.FromFile(file) is { } found)
        {
            Use(found);
            return true;
        }
        Log.Error($"Font {family} {weight}: cannot open {file}{(IsWebFont ? ", for Windows opens no web fonts" : "")}");
        return false;
    }

    /// <param name="narrowing">The letters' width as a share of their usual one.</param>
    public SKFont MakeFont(float size, float narrowing = 1) => new(typeface, size, narrowing)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
        Embolden = isThin,
    };

    private void Use(SKTypeface found)
    {
        typeface = found;
        shaper = MakeShaper(found);
        probe = MakeFont(1000);
        var metrics = probe.Metrics;
        Ascent = -metrics.Ascent / 1000;
        Descent = metrics.Descent / 1000;
        if (metrics.CapHeight > 0) CapHeight = metrics.CapHeight / 1000;
    }

    /// <summary>The typeface hands out the tables one by one, whatever kind of file they come from.</summary>
    private static Font MakeShaper(SKTypeface typeface)
    {
        var face = new Face((_, tag) => Table(typeface, tag)) { UnitsPerEm = typeface.UnitsPerEm };
        var font = new Font(face);
        font.SetFunctionsOpenType();
        font.SetScale(UnitsPerEm, UnitsPerEm);
        return font;
    }

    /// <summary>Shaped lengths are whole numbers in this many parts of the font size.</summary>
    public const int UnitsPerEm = 16384;

    private static Blob Table(SKTypeface typeface, uint tag)
    {
        if (!typeface.TryGetTableData(tag, out var data)) return Blob.Empty;
        var memory = Marshal.AllocHGlobal(data.Length);
        Marshal.Copy(data, 0, memory, data.Length);
        return new Blob(memory, data.Length, MemoryMode.ReadOnly, () => Marshal.FreeHGlobal(memory));
    }
}
