/*
 * Draws contact sheets for all scenes, for those of one source folder or for a single scene, and
 * prints the path of each file written. Run settles the list of scenes; ContactSheets does the
 * drawing.
 */
using System.CommandLine;
using Engine;

namespace ZarnGame.Game;

internal sealed class SheetsCommand() : GameCommand("sheets", "Draws every step of the scenes on contact sheets.")
{
    private readonly Argument<string> feature = new("feature")
    {
        Description = "A folder of the sources, such as Battle/Input, or one scene; without it, all scenes",
        DefaultValueFactory = _ => "",
    };

    private readonly Option<string> folder = new("--folder") { Description = "Where the sheets go", DefaultValueFactory = _ => "artifacts/sheets" };
    private readonly Option<string> language = SceneOptions.Language();
    private readonly Option<string> shape = SceneOptions.Shape();

    protected override int Run(ParseResult arguments)
    {
        Log.ConsoleLevel = LogLevel.Warning;
        GameContent.Load();
        var chosen = arguments.GetRequiredValue(feature);
        var scenes = (chosen == "" ? SceneCatalog.Names : SceneCatalog.NamesIn(chosen)).ToList();
        // A text that matches no folder is taken for the name of one scene, so folders win over
        // scenes.
        if (scenes.Count == 0) scenes.Add(SceneCommands.Find(chosen).Name);
        var sheets = new ContactSheets(arguments.GetValue(language) ?? "en", SceneOptions.ShapeOf(arguments.GetValue(shape)));
        // The sheets are named after the choice; slashes become hyphens so that Battle/Input gives
        // Battle-Input and not a subfolder.
        foreach (var file in sheets.Write(scenes, arguments.GetRequiredValue(folder), chosen == "" ? "All" : chosen.Replace('/', '-'))) Console.WriteLine(file);
        return 0;
    }
}
