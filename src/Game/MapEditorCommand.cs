/*
 * Loads the game's content, then opens the map editor in a window and world of its own and runs
 * the game loop until that returns.
 */
using System.CommandLine;
using Engine;

namespace ZarnGame.Game;

internal sealed class MapEditorCommand() : GameCommand("map-editor", "Opens the editor for the boards under content/maps.")
{
    private readonly Option<string> data = new("--data") { HelpName = "folder", Description = "Writes the binary maps below that folder" };
    private readonly Option<string> language = SceneOptions.Language();

    protected override int Run(ParseResult arguments)
    {
        Log.ConsoleLevel = LogLevel.Warning;
        GameContent.Load();
        // Declared before the world, so it is disposed after it.
        using var window = new GameWindow("Tolvane Fight map editor");
        using var world = new World(DateTime.Now) { Device = new DesktopDevice(PlayCommand.ProgramName, arguments.GetValue(data)) };
        GameWorld.EnterContext();
        // Set on the context entered just above, before the editor opens.
        GameContext.Current.Language = arguments.GetValue(language) ?? "en";
        MapEditorStart.Open(ContentFolder.Find());
        GameLoop.Run(world, window);
        return 0;
    }
}
