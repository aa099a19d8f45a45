/*
 * Runs a network server in the console until it stops by itself or a signal asks it to. Run checks
 * the address, installs the content, starts a NetworkServer on the chosen ports and prints what
 * players need to connect. It then blocks on whichever comes first, the server's end or the
 * interrupt, and the using declarations close the server on the way out.
 */
using System.CommandLine;
using System.Net;
using System.Runtime.InteropServices;
using Engine;
using Relay;

namespace ZarnGame.Game;

internal sealed class ServerCommand() : GameCommand("server", "Runs the server alone, for several players.")
{
    /// <summary>The server's folder inside a data folder, also for the server inside the game.</summary>
    public const string Subfolder = "server";

    private readonly Option<string> data = new("--data") { HelpName = "folder", Description = "Keeps the accounts and the certificate there" };

    private readonly Option<string> listen = new("--listen")
    {
        HelpName = "address",
        Description = "The IP address to listen on; 0.0.0.0 lets other machines connect",
        DefaultValueFactory = static _ => IPAddress.Loopback.ToString(),
    };

    /// <summary>
    /// The three ports are null when omitted, and Run then takes the game's defaults. As ushort
    /// they can't exceed 65535.
    /// </summary>
    private readonly Option<ushort?> udpPort = new("--udp-port") { Description = "Another UDP port than the game's default" };
    private readonly Option<ushort?> tcpPort = new("--tcp-port") { Description = "Another TCP port than the game's default" };
    private readonly Option<ushort?> storagePort = new("--storage-port") { Description = "Another HTTPS port for downloads than the game's default" };
    private readonly Option<bool> developers = new("--developers") { Description = "Serves the testers' requests, with which every player can cheat" };

    protected override int Run(ParseResult arguments)
    {
        if (!IPAddress.TryParse(arguments.GetValue(listen), out var address))
            throw new FormatException($"--listen needs an IP address, not '{arguments.GetValue(listen)}'");
        GameContent.Install();
        // --data names the same folder as in PlayCommand; the server's files lie one level below
        // it, so --data x gives x/server.
        var folder = Path.Combine(DesktopDevice.FindDataFolder(PlayCommand.ProgramName, arguments.GetValue(data)), Subfolder);
        var options = new ServerOptions(folder)
        {
            ForDevelopers = arguments.GetValue(developers),
            WarmsUp = true,
            Log = LogSinks.StandardError with { Info = Console.WriteLine },
        };

        var interrupted = new TaskCompletionSource();
        // Both signals are registered before the server is made, so a Ctrl+C during its start is
        // remembered and ends the wait below at once.
        using var onInterrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var onTerminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        using var server = new NetworkServer(
            options,
            address,
            arguments.GetValue(tcpPort) ?? GameDefinitions.Instance.TCP_ORIGIN_PORT,
            arguments.GetValue(udpPort) ?? GameDefinitions.Instance.UDP_ORIGIN_PORT,
            arguments.GetValue(storagePort) ?? GameDefinitions.Instance.STORAGE_PORT);
        Console.WriteLine($"{PlayCommand.Title} {typeof(ServerCommand).Assembly.GetName().Version?.ToString(3)}");
        // The ports are asked of the server, not taken from the options, so the line shows those
        // it reports itself.
        Console.WriteLine($"Listening on {address}, UDP port {server.PortOf(LinkProtocol.Udp)} and TCP port {server.PortOf(LinkProtocol.Tcp)}. Ctrl+C stops.");
        Console.WriteLine($"Downloads: HTTPS port {server.StoragePort}, from {server.Storage.Root}");
        Console.WriteLine($"Data: {folder}");
        Console.WriteLine($"Certificate fingerprint: {ServerCertificate.FingerprintOf(server.Certificate)}");
        // WhenAny gives a task that holds the first finished task; Unwrap reaches into it, so a
        // failure of the server is thrown here and arrives in Program, while an interrupt leads to
        // exit code 0.
        Task.WhenAny(server.Stopped, interrupted.Task).Unwrap().GetAwaiter().GetResult();
        return 0;

        void Stop(PosixSignalContext signal)
        {
            // Keeps the runtime from ending the process at once; otherwise Run would not get to
            // dispose the server.
            signal.Cancel = true;
            // TrySetResult, because a second signal may come while the server is closing, and
            // SetResult would throw then.
            interrupted.TrySetResult();
        }
    }
}
