/*
 * Makes the --language and --shape options for PlayCommand and SheetsCommand, limited to known
 * values so that the parser refuses others.
 */
using System.CommandLine;

namespace ZarnGame.Game;

/// <summary>Options of the commands that show scenes.</summary>
internal static class SceneOptions
{
    public static Option<string> Language() =>
        new Option<string>("--language") { Description = "The scene's language" }.AcceptOnlyFromAmong([.. Localizer.Languages]);

    public static Option<string> Shape() =>
        new Option<string>("--shape") { Description = "The shape of the picture" }.AcceptOnlyFromAmong([.. WindowShape.All.Select(shape => shape.Name)]);

    /// <summary>
    /// A missing --shape arrives as null, matches no name and gives the usual shape.
    /// </summary>
    public static WindowShape ShapeOf(string? name) => WindowShape.All.FirstOrDefault(shape => shape.Name == name, WindowShape.Usual);
}
