/*
 * Compares the dependencies in package.json with the text of the credits.
 */
using System.Text.Json;

namespace ZarnGame;

public class CreditsTests
{
    [Fact]
    public void EveryPackageThatGivesPicturesOrFontsIsCredited()
    {
        using var file = File.OpenRead(ArtFiles.Path("packages", "package.json"));
        using var packages = JsonDocument.Parse(file);
        // Joined into one text, so a package may be named in any part.
        var credits = string.Join('\n', Credits.Read().Select(part => part.Text));

        Assert.All(packages.RootElement.GetProperty("dependencies").EnumerateObject(), package => Assert.Contains($"Package: {package.Name}", credits));
        Assert.Contains("https://game-icons.net", credits);
    }
}
