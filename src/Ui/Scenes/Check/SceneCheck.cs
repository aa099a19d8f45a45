using Engine;

namespace ZarnGame.Ui;

/// <summary>A fault of the screen check, with where it showed first and a picture of that moment.</summary>
public sealed record SceneFault(string Scene, string Step, string Language, WindowShape Shape, ScreenFault Fault, string Picture)
{
    public override string ToString() => $"{Scene}, step \"{Step}\", {Language}, {Shape.Name}: {Fault}\n    {Picture}";
}

/// <summary>
/// Runs the screen check on every step of a scene, in both languages and all window shapes. To stay cheap the scene runs only
/// once for each language, opened in a different shape, and the window is resized to the other shapes after each step.
/// </summary>
public sealed class SceneCheck(Func<Scene> makeScene, string pictureFolder)
{
    private const ScreenFaultKind NotCausedByMotion = ScreenFaultKind.Placeholder | ScreenFaultKind.RawTag | ScreenFaultKind.Untranslated
        | ScreenFaultKind.MissingGlyph | ScreenFaultKind.TextOverflow | ScreenFaultKind.MissingSprite;

    private readonly List<SceneFault> found = [];
    private bool showsInterface;

    public static string DefaultPictureFolder => Path.GetFullPath(ArtFiles.Path("..", "artifacts", "screens"));

    /// <exception cref="HeadlessFault">The scene logged an error.</exception>
    public IReadOnlyList<SceneFault> Run()
    {
        Run("en", WindowShape.Wide, looksForGaps: true);
        // The language doesn't change what is painted, and nothing at all in a scene that only shows art.
        if (showsInterface) Run("zh", WindowShape.Narrow, looksForGaps: false);
        return found;
    }

    private void Run(string language, WindowShape first, bool looksForGaps)
    {
        using var run = new SceneRun(makeScene(), language, first);
        var check = new ScreenCheck
        {
            MadeUp =
            [
                .. SourceIndex.LiteralsOf(run.Scene.GetType()),
                .. Enumerable.Range(0, 4).Select(RandomSetup.NameOf),
                // Some computer players have names that are words, too.
                .. AI_NameExcelManager.Instance.GetList().Select(static row => row.Name),
            ],
            IsTolerated = fault => run.Scene.Tolerates(fault) || IsKnown(fault),
        };
        var inMotion = check with { Kinds = NotCausedByMotion };
        foreach (var (done, step) in run.Moments(step => Report(inMotion.Run(run.Host.World), step, first)).Index())
        {
            showsInterface |= run.Host.World.FindComponent<Text>() != null;
            foreach (var shape in WindowShape.All.OrderBy(shape => shape != first))
            {
                run.Resize(shape);
                // Painting is the expensive part. A gap at 16:9 also shows in one of the two other shapes, and sheets of art have no layout.
                var paints = looksForGaps && (showsInterface ? shape != WindowShape.Usual : shape == first && (done == 0 || done == run.Scene.Steps.Count));
                Report((paints ? check : check with { Kinds = check.Kinds & ~ScreenFaultKind.Unpainted }).RunPatiently(run.Host), step, shape);
            }
            run.Resize(first);
        }

        void Report(List<ScreenFault> faults, string step, WindowShape shape)
        {
            showsInterface |= run.Host.World.FindComponent<Text>() != null;
            if (faults.Count == 0) return;
            var picture = WritePicture(run.Host, $"{run.Scene.Name}-{step}-{language}-{shape.Name}");
            found.AddRange(faults.Select(fault => new SceneFault(run.Scene.Name, step, language, shape, fault, picture)));
        }
    }

    private bool IsKnown(ScreenFault fault) => found.Exists(known => known.Fault.Kind == fault.Kind && known.Fault.Path == fault.Path);

    private string WritePicture(HeadlessHost host, string name)
    {
        var file = Path.Combine(Directory.CreateDirectory(pictureFolder).FullName, string.Concat(name.Select(c => char.IsLetterOrDigit(c) ? c : '-')) + ".png");
        File.WriteAllBytes(file, host.Picture());
        return file;
    }
}
