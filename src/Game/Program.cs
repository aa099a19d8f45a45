/*
 * Hands the command line to the matching GameCommand and turns expected faults into a one-line
 * message and exit code 1.
 */
using System.CommandLine;
using Engine;
using ZarnGame;
using ZarnGame.Game;

ParentConsole.Attach();
try
{
    // Without the library's own handler, exceptions reach the filter below; types it doesn't list
    // end the program with their stack trace.
    return GameCommand.Parse(args).Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false });
}
catch (Exception fault) when (fault is PlatformException or ContentException or FormatException or HeadlessFault or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
