namespace ZarnGame;

/// <summary>Rules about where files live. Which project may refer to which is enforced by the build.</summary>
public class HouseTests
{
    [Fact]
    public void EverySceneLivesWithItsFeature() => Assert.DoesNotContain(
        ScreenAssemblies.Types,
        type => type.IsSubclassOf(typeof(Scene)) && !type.IsAbstract && SourceIndex.FolderOf(type) is "Scenes" or "");

    [Theory]
    [InlineData("tables")]
    [InlineData("texts", "en", "zh")]
    [InlineData("templates", "Animators")]
    public void ContentFoldersAreNamedAfterAFeatureOfTheCode(string kind, params string[] shared)
    {
        var projects = Directory.GetDirectories(ArtFiles.Path("..", "src"));
        var features = projects.SelectMany(Directory.GetDirectories).Concat(projects).Select(Path.GetFileName);

        Assert.Empty(Directory.GetDirectories(ArtFiles.Path(kind)).Select(Path.GetFileName).Except(features).Except(shared));
    }
}
