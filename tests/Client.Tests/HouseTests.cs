/*
 * Checks the repository itself by walking its source, content and readme folders and failing when
 * something sits in the wrong place or a readme leads nowhere. Several tests collect the offenders
 * into a sequence and assert that it is empty, so a failure names them. The check of the packages
 * sorts files by IsUnseen, takes the names that the left-out files define through NamesIn, and
 * looks for them among the words that WordsIn finds in the remaining files.
 */
using System.Text.RegularExpressions;
using Engine;

namespace ZarnGame;

/// <summary>Rules about where files live. Which project may refer to which is enforced by the build.</summary>
public partial class HouseTests
{
    /// <summary>The project that players' packages leave out, and the folders of the content that only it uses.</summary>
    private const string Unseen = nameof(Unseen);

    /// <summary>
    /// Only concrete scenes are held to the rule. One fails when its source folder is the general
    /// "Scenes" or when it has no folder at all.
    /// </summary>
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
        // A content folder may be named after a folder directly below a project or after the
        // project itself, which is how a folder called Unseen passes.
        var projects = Directory.GetDirectories(ArtFiles.Path("..", "src"));
        var features = projects.SelectMany(Directory.GetDirectories).Concat(projects).Select(Path.GetFileName);

        // The comparison respects case. In texts, en and zh are languages, so they pass through
        // the shared list.
        Assert.Empty(Directory.GetDirectories(ArtFiles.Path(kind)).Select(Path.GetFileName).Except(features).Except(shared));
    }

    [Fact]
    public void ARequestIsFoundUnderOneFeatureInEveryProject()
    {
        // A file name that doesn't match gives an empty group and is dropped. The name is matched
        // lazily, so BuyRequestHandler.cs yields Buy and is grouped with BuyRequest.cs; a greedy
        // match would yield BuyRequest.
        var homes = from project in (string[])["Rules", "Server", "Client"]
                    let root = ArtFiles.Path("..", "src", project)
                    from file in Directory.GetFiles(root, "*.cs", SearchOption.AllDirectories)
                    let request = RequestOf().Match(Path.GetFileName(file)).Groups["name"].Value
                    where request != ""
                    group Path.GetRelativePath(root, file).Split(Path.DirectorySeparatorChar)[0] by request;

        // A group holds one entry for each file, so the folders are made distinct before they are
        // counted. A file directly in a project's root counts its own name as its folder.
        Assert.Empty(homes.Where(static home => home.Distinct().Count() > 1).Select(static home => $"{home.Key}: {string.Join(", ", home)}"));
    }

    [Fact]
    public void PackagesLeaveOutNothingThatPlayersReach()
    {
        List<string> files =
        [
            .. Directory.GetFiles(ArtFiles.Path("..", "src"), "*.cs", SearchOption.AllDirectories),
            .. ((string[])["art", "tables", "templates", "texts", "tutorial"]).SelectMany(static kind =>
                Directory.GetFiles(ArtFiles.Path(kind), "*", SearchOption.AllDirectories)),
        ];
        var leftOut = files.Where(IsUnseen).SelectMany(NamesIn).ToHashSet();
        var known = files.Where(static file => !IsUnseen(file)).SelectMany(WordsIn);

        // Guards the next assertion, which would pass without checking anything if no left-out
        // names were found.
        Assert.Contains("MM_EmptyDeck", leftOut);
        // Whole words are compared: MM_EmptyDeck is one word, since an underscore belongs to it,
        // and MM_EmptyDeck2 would be another.
        Assert.Empty(known.Intersect(leftOut));
    }

    /// <summary>Links to files, and scenes in <c>./run --scene</c>.</summary>
    [Fact]
    public void ReadmesLeadToWhatExists()
    {
        var root = ArtFiles.Path("..");
        string[] readmes = [.. ((string[])["src", "content", "docs"]).SelectMany(FindReadmes), Path.Combine(root, "README.md")];
        // Name is accepted besides the real scenes, so a readme can show the form of the command.
        var scenes = SceneCatalog.Names.Append("Name").ToHashSet();

        // A match fills either link or scene and leaves the other empty. Links are resolved from
        // the folder of the readme that holds them, and may lead to a file or a folder.
        var dead = from readme in readmes
                   from lead in Leads().Matches(File.ReadAllText(readme))
                   let link = lead.Groups["link"].Value
                   let scene = lead.Groups["scene"].Value
                   where link != "" ? !Path.Exists(Path.Combine(Path.GetDirectoryName(readme)!, link)) : !scenes.Contains(scene)
                   select $"{Path.GetRelativePath(root, readme)}: {link}{scene}";
        Assert.Empty(dead);

        IEnumerable<string> FindReadmes(string folder) => Directory.GetFiles(Path.Combine(root, folder), "*.md", SearchOption.AllDirectories)
            .Where(static file => !file.Contains("node_modules"));
    }

    [Fact]
    public void TheExamplesInTheSoundsReadmeAreSounds()
    {
        // Splitting at the fences leaves the prose at even indexes and the code blocks at odd
        // ones: "a```b```c" gives b at index 1.
        var examples = File.ReadAllText(ArtFiles.Path("sounds", "README.md")).Split("```").Where(static (_, index) => index % 2 == 1);

        // The result isn't looked at, because an exception from the reader is what fails the test.
        Assert.All(examples, static example => SoundReader.Read("README", example));
    }

    /// <summary>
    /// Compares whole parts of the path, so a folder whose name merely contains the word doesn't
    /// count.
    /// </summary>
    private static bool IsUnseen(string file) => file.Split(Path.DirectorySeparatorChar).Contains(Unseen);

    /// <summary>The template of a file, the texts of a sheet, or the sprites with a recipe.</summary>
    private static IEnumerable<string> NamesIn(string file) => Path.GetExtension(file) switch
    {
        ".xml" => [Path.GetFileNameWithoutExtension(file)],
        ".csv" => File.ReadLines(file).Skip(1).Select(static line => line.Split(',')[0]),
        ".art" => File.ReadLines(file).Select(static line => line.Split(' ')[0]).Where(static word => word is not ("" or "#" or "all" or "folder")),
        _ => [],
    };

    private static IEnumerable<string> WordsIn(string file) => Words().Matches(File.ReadAllText(file)).Select(static word => word.Value);

    /// <summary>
    /// Web links are skipped, and a link ends before its # so that only the path is checked. A link
    /// to a heading in the same readme has no path and doesn't match.
    /// </summary>
    [GeneratedRegex(@"\]\((?!https?:)(?<link>[^)#]+)|--scene (?<scene>\w+)")]
    private static partial Regex Leads();

    /// <summary>Files of a request's messages, its handler on the server and the one on the client.</summary>
    [GeneratedRegex(@"^(?<name>\w+?)(Request|Response|Handler|RequestHandler|RequestAndResponseHandler)\.cs$")]
    private static partial Regex RequestOf();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Words();
}
