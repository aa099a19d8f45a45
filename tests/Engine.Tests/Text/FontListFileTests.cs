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
                    <Font weight="500" file="absent.woff"/>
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
}
