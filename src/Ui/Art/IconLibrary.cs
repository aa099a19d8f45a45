using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// The vector icons of the installed packages, drawn into a box of 1 x 1.
/// Any thread may ask; each icon is read once.
/// </summary>
public static class IconLibrary
{
    private static readonly IconPackage Colored = new("fluent-emoji-flat");
    private static readonly IconPackage Signs = new("game-icons");

    /// <summary>Reads the package of signs on a worker: the first template with an icon button would wait for it.</summary>
    public static void PrepareSigns() => Task.Run(static () => HasSign(""));

    public static bool HasColored(string name) => Colored.Has(name);

    public static bool HasSign(string name) => Signs.Has(name);

    /// <summary>Draws a colour icon into a square around the centre; an unknown name throws.</summary>
    public static void DrawColored(SKCanvas canvas, string name, float x, float y, float size) =>
        Colored.Draw(canvas, name, x, y, size, null);

    /// <summary>Draws a one-colour sign into a square around the centre; an unknown name throws.</summary>
    public static void DrawSign(SKCanvas canvas, string name, float x, float y, float size, SKColor color)
    {
        using var paint = Paints.Silhouette(color);
        Signs.Draw(canvas, name, x, y, size, paint);
    }
}
