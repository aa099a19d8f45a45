using Engine;
using ZarnGame;

try
{
    var commands = CommandLine.Read(args);
    if (commands.Scene is not null) GameContent.Load();
    if (commands.WantsHelp) Console.WriteLine(CommandLine.Help);
    else if (commands.ChecksContent) return CheckCommand.Run();
    else if (commands.Simulates is { } options) return SimulateCommand.Run(options);
    else if (commands.ListsScenes) Console.WriteLine(string.Join('\n', SceneCatalog.Names));
    else if (commands.Picture is { } file) return SceneCommands.WritePicture(commands.Scene!, commands.Step, file) ? 0 : 1;
    else Play(commands);
    return 0;
}
catch (Exception fault) when (fault is PlatformException or ContentException or FormatException or HeadlessFault or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}

static void Play(CommandLine commands)
{
    var scene = commands.Scene is { } name ? SceneCommands.Find(name) : null;
    // A window takes a while to open; the first picture is made meanwhile.
    if (scene is null) StartPicture.Prepare();
    using var window = new GameWindow("Tolvane Fight");
    using var world = new World(DateTime.Now) { Device = new DesktopDevice("TolvaneFight", commands.DataFolder) };
    world.Random.Seed = Environment.TickCount;
    if (scene is not null) SceneCommands.Open(scene, commands.Step);
    else GameStart.Open(() => GameContent.Install());
    GameLoop.Run(world, window);
}
