using System.Collections.Concurrent;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Gives texts the game's fonts. A font file is opened only when a text needs it, Chinese ones included.</summary>
public static class GameFonts
{
    private static readonly ConcurrentDictionary<string, bool> Reported = new();

    /// <summary>Every thread that draws texts calls this once; later calls cost nothing.</summary>
    public static void Use()
    {
        if (!FontLibrary.Current.HasFamily("Fredoka")) FontLibrary.Current = FontListFile.Read(ArtFiles.Path("fonts.xml"), ReportOnce);
    }

    private static void ReportOnce(string fault)
    {
        if (Reported.TryAdd(fault, true)) Log.Error(fault);
    }
}
