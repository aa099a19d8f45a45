/*
 * Starts the desktop program in one of four ways: it plays the game, lists the scenes, shows one
 * scene in a window, or writes a scene to a PNG file. Run checks how the options fit together and
 * picks the way; Play sets up the device, log, server, window and world and then stays in
 * GameLoop.Run until the loop ends. A normal start also registers as the running game, so that a
 * second start hands its link over and ends. Platform faults are shown in a window as well as
 * passed on to Program.
 */
using System.CommandLine;
using System.Runtime;
using Engine;

namespace ZarnGame.Game;

/// <summary>The program without a command: plays the game, or shows one scene.</summary>
internal sealed class PlayCommand() : GameCommand("play", "Plays Tolvane Fight.")
{
    /// <summary>
    /// Names the data folder. ServerCommand passes the same name, so both commands look for their
    /// files in the same place.
    /// </summary>
    public const string ProgramName = "TolvaneFight";

    public const string Title = "Tolvane Fight";

    /// <summary>Players copy links in the second form; which host they name is checked when the link is read.</summary>
    private static readonly string[] LinkSchemes = [UrlBuildAndParse.AppScheme, "https://"];

    /// <summary>Not an option, because other users of the machine can read a command line.</summary>
    private const string PasswordVariable = "TOLVANE_PASSWORD";

    private readonly Option<string> data = new("--data")
    {
        HelpName = "folder",
        Description = "Keeps this player's files there, so that two players fit on one machine",
    };

    private readonly Option<string> server = new("--server")
    {
        HelpName = "host[:port]",
        Description = "Plays on that server instead of the one inside the game",
    };

    private readonly Option<bool> tcp = new("--tcp") { Description = "Reaches the server over TCP, for networks that block UDP" };
    private readonly Option<ushort?> storagePort = new("--storage-port") { Description = "The server's HTTPS port for downloads, if not the default" };
    private readonly Option<bool> developers = new("--developers") { Description = "Lets the server inside the game serve the testers' requests" };

    private readonly Option<string> account = new("--account")
    {
        HelpName = "name",
        Description = $"For developers: logs in to that account, or creates it, with the password in the variable {PasswordVariable}",
    };

    /// <summary>
    /// A word that names no command ends up here, which is why Run checks the scheme and mentions
    /// commands in its error.
    /// </summary>
    private readonly Argument<string> link = new("link") { Description = "A shared link: a replay, a deck or an invitation", Arity = ArgumentArity.ZeroOrOne };

    /// <summary>
    /// Has three states that Run tells apart: absent, present without a name (the value is null but
    /// there is a result), and present with a name.
    /// </summary>
    private readonly Option<string> scene = new("--scene")
    {
        HelpName = "name",
        Description = "Opens a single screen with made-up data; Page Down does its next step. Without a name, lists the scenes",
        Arity = ArgumentArity.ZeroOrOne,
    };

    private readonly Option<string> step = new("--step") { Description = "Goes through the scene's steps up to this one first" };
    private readonly Option<string> picture = new("--picture") { HelpName = "file", Description = "Writes the scene as a PNG file, without a window" };
    private readonly Option<double?> after = new("--after") { HelpName = "seconds", Description = "Takes the picture that long after the last step" };
    private readonly Option<int?> card = new("--card") { HelpName = "id", Description = "The card that the scene PlayedCard plays" };
    private readonly Option<int?> board = new("--board")
    {
        HelpName = "id",
        Description = "The arena setting row whose board the scene LocalBattle is fought on",
    };

    private readonly Option<string> language = SceneOptions.Language();
    private readonly Option<string> shape = SceneOptions.Shape();

    protected override int Run(ParseResult arguments)
    {
        var (sceneName, lastStep, file) = (arguments.GetValue(scene), arguments.GetValue(step), arguments.GetValue(picture));
        // The comparison is case-sensitive, and only the beginning of the link is looked at.
        if (arguments.GetValue(link) is { } text && !LinkSchemes.Any(scheme => text.StartsWith(scheme, StringComparison.Ordinal)))
            throw new FormatException($"'{text}' is neither a command nor a link; --help lists the commands");
        RefuseWithout(scene, arguments, step, picture, card, board, language);
        // Together with the check before it this makes a chain: --after needs --picture, and
        // --picture needs --scene.
        RefuseWithout(picture, arguments, after, shape);
        RefuseWithout(server, arguments, tcp, storagePort);
        // Must come before Find, which looks up the card and the board in the loaded tables. A
        // normal start loads its content later, in Play.
        if (sceneName is not null) GameContent.Load();
        var shown = sceneName is null ? null : Find(sceneName, arguments.GetValue(card), arguments.GetValue(board));

        // Traces go to the log file only; so do warnings, unless a developer is looking at a scene.
        Log.ConsoleLevel = sceneName is null ? LogLevel.Error : LogLevel.Warning;
        var sceneLanguage = arguments.GetValue(language) ?? "en";
        // A value of null with a result present means --scene without a name. Otherwise a missing
        // scene or a missing file leads to a window, and only a scene with a file is drawn without
        // one.
        if (sceneName is null && arguments.GetResult(scene) is not null) Console.WriteLine(string.Join('\n', SceneCatalog.Names));
        else if (shown is null || file is null) Play(shown, lastStep, sceneLanguage, arguments);
        else
        {
            var window = SceneOptions.ShapeOf(arguments.GetValue(shape));
            // A picture that could not be written becomes exit code 1, so that scripts notice.
            if (!SceneCommands.WritePicture(shown, lastStep, arguments.GetValue(after), file, sceneLanguage, window)) return 1;
        }
        return 0;
    }

    /// <summary>Refuses options that do nothing without the one they belong to.</summary>
    private static void RefuseWithout(Option<string> owner, ParseResult arguments, params Option[] options)
    {
        // Options with a default have a result even when nobody typed them; Implicit tells these
        // apart. The first typed one is named in the error: --step 3 alone gives "--step needs
        // --scene <name>". Since the owner's value counts, --scene without a name does not satisfy
        // it either.
        if (arguments.GetValue(owner) is null && options.FirstOrDefault(option => arguments.GetResult(option) is { Implicit: false }) is { } lone)
            throw new FormatException($"{lone.Name} needs {owner.Name} <{owner.HelpName}>");
    }

    /// <summary>
    /// Finds the scene and hands it the card or board. Each of the two fits a single kind of scene,
    /// and the id is checked before it is stored, so a wrong one ends here with a message and not
    /// later inside the scene.
    /// </summary>
    private static Scene Find(string name, int? cardId, int? boardId)
    {
        var scene = SceneCommands.Find(name);
        if (cardId is { } card)
        {
            if (scene is not PlayedCardScene played) throw new FormatException($"--card needs --scene {Scene.NameOf(typeof(PlayedCardScene))}");
            if (!RandomSetup.PlayableCards().Contains(card)) throw new FormatException($"There is no playable card {card}");
            played.CardId = card;
        }
        if (boardId is { } board)
        {
            if (scene is not LocalBattleScene battle) throw new FormatException($"--board needs --scene {Scene.NameOf(typeof(LocalBattleScene))}");
            if (ArenaSettingExcelManager.Instance.GetDataByID(board) is null) throw new FormatException($"There is no board {board}");
            battle.BoardId = board;
        }
        return scene;
    }

    /// <summary>Most of a start is spent compiling. The runtime notes what it has compiled, and the next start does that on another core.</summary>
    private static void CompileAhead(string dataFolder)
    {
        // The root has to be set first, because StartProfile looks for its file there.
        ProfileOptimization.SetProfileRoot(dataFolder);
        ProfileOptimization.StartProfile("start.profile");
    }

    /// <summary>
    /// Runs a step of the start that comes before the game's own window. On a PlatformException it
    /// opens a window just for the message, and after that window's loop has ended it rethrows, so
    /// Program still prints the fault and returns 1.
    /// </summary>
    private static T OrShowFault<T>(string? dataFolder, Func<T> start)
    {
        try
        {
            return start();
        }
        catch (PlatformException fault)
        {
            using var window = new GameWindow(Title);
            ShowFault(window, new BareDevice(ProgramName, dataFolder), fault, hasStarted: false);
            throw;
        }
    }

    /// <summary>Whoever starts the game from a desktop never sees what it prints.</summary>
    private static void ShowFault(GameWindow window, Device device, Exception fault, bool hasStarted)
    {
        // Makes a world of its own, so it works both before the game's world exists and after its
        // loop has ended. It returns only when the loop does.
        using var world = new World(DateTime.Now) { Device = device };
        GameStart.AddProgress(GameStart.ShowFirstPicture().Transform).ShowFault(fault, hasStarted);
        GameLoop.Run(world, window);
    }

    /// <summary>
    /// The order matters: the claim on the data folder comes first, then slow preparations, then
    /// device, log, server, window and world. The using declarations are undone in reverse, so the
    /// log outlives the server and the window, and the claim is given up last.
    /// </summary>
    private void Play(Scene? scene, string? lastStep, string sceneLanguage, ParseResult arguments)
    {
        var folder = arguments.GetValue(data);
        var address = arguments.GetValue(server);
        // Also with --server: two games would replace each other's settings, and log each other out.
        using var running = scene is not null ? null : OrShowFault(folder, () =>
            RunningGame.Begin(DesktopDevice.FindDataFolder(ProgramName, folder), SecondStart.Describe(address, arguments.GetValue(link))));
        // Null here means that no game is to start in this process; the description with the
        // address and link went to RunningGame.Begin. Scenes skip the claim, so they can be opened
        // beside a running game.
        if (scene is null && running is null) return;
        SerializerPreparation.DoWithoutCompiling();
        OperationClient.InitializeAsync();
        if (scene is null) CompileAhead(DesktopDevice.FindDataFolder(ProgramName, folder));
        // A window takes a while to open; the first picture, the content and the server are prepared meanwhile.
        if (scene is null) StartPicture.Prepare();
        IconLibrary.PrepareSigns();
        var device = OrShowFault(folder, () => new DesktopDevice(ProgramName, folder));
        using var log = new LogFile(Path.Combine(device.DataFolder, "game.log"));
        // Only a normal game without --server gets a server of its own. Below, null therefore
        // means a scene or a remote server.
        using var localServer = scene is null && address is null ? new LocalServer(device, arguments.GetValue(developers)) : null;
        using var window = new GameWindow(Title, device.Preferences);
        ProgramIcon.ShowOn(window);
        using var world = new World(DateTime.Now) { Device = device };
        world.Random.Seed = Environment.TickCount;
        GameFonts.Use();
        FontLibrary.Current.DeviceFonts = new DeviceFonts(DeviceFonts.UsualFolders);
        // Has to follow the creation of the world: RemoteServer.Use changes the route of the
        // current one. At most one of the two routes is set, since a local server exists only
        // without an address.
        localServer?.Route();
        if (address is not null)
            RemoteServer.Use(address, arguments.GetValue(tcp) ? EProtocolType.TCP : EProtocolType.UDP, device, arguments.GetValue(storagePort));
        if (arguments.GetValue(account) is { } name)
            DeveloperLogin.Current = new DeveloperLogin(LoginType.Normal, name, Environment.GetEnvironmentVariable(PasswordVariable) ?? "");
        // The game opens at once and is given a task to wait for: the start of the local server
        // or, with a remote one, the loading of the tables on the thread pool.
        if (scene is not null) SceneCommands.Open(scene, lastStep, sceneLanguage);
        else GameStart.Open(localServer?.Started ?? Task.Run(static () => GameContent.Tables));
        if (arguments.GetValue(link) is { } opened) OskraDeeplinks.Instance.onDeeplink(opened);
        // From here on, a later start that reaches this game is answered with its description. The
        // address goes along so that the answer can take this game's server into account.
        running?.WhenCalled = description => SecondStart.Answer(description, address);
        GameLoop.Run(world, window, running);
        // A server that failed during play is reported after the loop, in the same window but in a
        // new world with a bare device.
        if (localServer?.Fault is { } fault) ShowFault(window, new BareDevice(ProgramName, device.DataFolder), fault, hasStarted: true);
    }
}
