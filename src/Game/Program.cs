using System.CommandLine;
using System.Text;
using Engine;
using ZarnGame;
using ZarnGame.Game;

ParentConsole.Attach();
// On Windows, names and messages in another script would be printed as question marks.
Console.OutputEncoding = Encoding.UTF8;
try
{
    return GameCommand.Parse(args).Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false });
}
catch (Exception fault) when (fault is PlatformException or ContentException or FormatException or HeadlessFault or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
