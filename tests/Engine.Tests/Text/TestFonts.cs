/*
 * Finds the font list by climbing from the test's own folder to the one with the solution file;
 * each Load reads it anew.
 */
using Engine;

/// <summary>The game's own fonts.</summary>
public static class TestFonts
{
    public static string ListFile { get; } = Path.Combine(Root(), "content/fonts.xml");

    public static FontLibrary Load() => FontListFile.Read(ListFile);

    private static string Root()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tolvane.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
