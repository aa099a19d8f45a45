/*
 * Checks two ways in which a font cannot be used: a list that names an absent file, and a web
 * font. Both tests write to the temporary folder and clean up in finally.
 */
using Engine;

public class FontListFileTests
{
    [Fact]
    public void AMissingFontFileIsNamedWithItsLine()
    {
        var list = Path.GetTempFileName();
        try
        {
            File.WriteAllText(list, """
                <Fonts>
                  <Family name="Plain">
                    <Font weight="500" file="absent.ttf"/>
                  </Family>
                </Fonts>
                """);
            List<string> faults = [];

            FontListFile.Read(list, faults.Add);

            Assert.StartsWith($"{list}:3: there is no font file", Assert.Single(faults), StringComparison.Ordinal);
        }
        finally
        {
            File.Delete(list);
        }
    }

    [Fact]
    public void AWebFontIsRefusedOnEverySystem()
    {
        var file = Path.Combine(Path.GetTempPath(), $"{Path.GetRandomFileName()}.woff");
        try
        {
            // The content is that of one of the game's fonts, so only the ending .woff can be the
            // reason for refusing it.
            File.Copy(TestFonts.Load().Files.First(), file);
            var fonts = new FontLibrary().AddFont("Web", 500, file);

            fonts.OpenAll();

            Assert.False(fonts.IsOpen("Web"));
        }
        finally
        {
            File.Delete(file);
        }
    }
}
