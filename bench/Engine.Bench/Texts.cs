/*
 * Times how long the game's own texts take to lay out under two font libraries that differ only in
 * device fonts. Measure loads the texts and both libraries, has TimeOf lay everything out once per
 * library and round, and prints medians and minima. FontLibrary.Current is the shared state:
 * layouts use whichever library was set last, so the closing checks of single words run with the
 * device's fonts.
 */
using System.Diagnostics;
using Engine;

/// <summary>Lays out all of the game's own texts, with and without the device's fonts, and then the first letters that only the device has.</summary>
internal static class Texts
{
    private const int Rounds = 41;

    private static readonly TextStyle Style = new() { Size = 30 };

    public static void Measure()
    {
        var root = Path.Combine(BattleScene.RootFolder(), "content");
        // Keeps what follows a line's first comma. Without a comma IndexOf gives -1, so the slice
        // starts at 0 and keeps the whole line.
        string[] texts = [.. Directory.EnumerateFiles(Path.Combine(root, "texts"), "*.csv", SearchOption.AllDirectories)
            .SelectMany(File.ReadLines).Select(static line => line[(line.IndexOf(',') + 1)..])];
        FontLibrary[] libraries = [FontListFile.Read(Path.Combine(root, "fonts.xml")), FontListFile.Read(Path.Combine(root, "fonts.xml"))];
        libraries[1].DeviceFonts = new DeviceFonts(DeviceFonts.UsualFolders);
        var times = libraries.Select(static _ => new List<double>()).ToArray();
        // Rounds -3 to -1 only warm up. The libraries alternate within a round, so a slow spell of
        // the machine touches both.
        for (var round = -3; round < Rounds; round++)
        {
            for (var i = 0; i < libraries.Length; i++)
            {
                FontLibrary.Current = libraries[i];
                var time = TimeOf(texts);
                if (round >= 0) times[i].Add(time);
            }
        }
        for (var i = 0; i < libraries.Length; i++)
        {
            // Index 20 of 41 sorted times, the exact middle as long as Rounds is odd.
            var median = times[i].Order().ElementAt(Rounds / 2);
            Console.WriteLine($"{texts.Length} texts, device's fonts {(i == 0 ? "off" : "on"),3}: median {median:0.0} ms, quickest {times[i].Min():0.0} ms");
        }
        foreach (var text in (string[])["Привет", "안녕", "สวัสดี", "مرحبا", "안녕하세요", "\u10A0"])
        {
            Console.WriteLine($"{text}: {TimeOf([text]):0.0} ms, {(TextLayout.Get(text, Style).FindMissingGlyph() is null ? "found" : "no font")}");
        }
    }

    private static double TimeOf(string[] texts)
    {
        // Lays them out anew, but keeps the fonts open.
        FontLibrary.Current.Forget();
        var start = Stopwatch.GetTimestamp();
        foreach (var text in texts) TextLayout.Get(text, Style, new TextBox { Width = 400 });
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
