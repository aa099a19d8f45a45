/*
 * Looks the wanted account up in the stored list under the server's data folder, then freezes or
 * frees it there; without an account it only prints the list.
 */
using System.CommandLine;
using Engine;

namespace ZarnGame.Game;

internal sealed class FreezeCommand() : GameCommand("freeze", "Shuts an account out of this machine's server, or lets it in again. The server may be running.")
{
    private readonly Argument<string> account = new("account")
    {
        Description = "Its name or key; without one, lists the accounts that are shut out",
        Arity = ArgumentArity.ZeroOrOne,
    };

    private readonly Option<bool> undo = new("--undo") { Description = "Lets the account in again" };
    private readonly Option<string> data = new("--data") { HelpName = "folder", Description = "The data folder that the server was given" };

    protected override int Run(ParseResult arguments)
    {
        // The path has to lead to the folder that the server uses, so a server started with --data
        // needs the same value here.
        var list = new FrozenList(Path.Combine(DesktopDevice.FindDataFolder(PlayCommand.ProgramName, arguments.GetValue(data)), ServerCommand.Subfolder));
        if (arguments.GetValue(account) is not { } wanted)
        {
            Console.WriteLine(list.Lines.Count == 0 ? "No account is frozen." : string.Join('\n', list.Lines));
            return 0;
        }

        var found = list.Find(wanted);
        if (found.Count == 0) throw new FormatException($"This server has no player '{wanted}'");
        // A name may fit several players. Nothing is changed then, and the keys in the message let
        // the next call pick one.
        if (found.Count > 1)
        {
            var keys = string.Join(", ", found.Select(static player => player.Key));
            throw new FormatException($"Several players have this name. Use one of their keys, the latest player's first: {keys}");
        }
        var (key, name) = found[0];
        // The key alone identifies an entry to free, while freezing passes the name along too.
        if (arguments.GetValue(undo)) list.Free(key);
        else list.Freeze(key, name);
        Console.WriteLine($"{name} ({key}) {(arguments.GetValue(undo) ? "can log in again" : "is frozen")}. A running server follows within seconds.");
        return 0;
    }
}
