using System.CommandLine;
using Engine;

namespace ZarnGame.Game;

internal sealed class CheckCommand() : GameCommand("check", "Prints every mistake in the content with its file and line.")
{
    protected override int Run(ParseResult arguments)
    {
        // All of it is told once, at the end.
        Log.ConsoleLevel = null;
        List<string> mistakes = [.. ContentCheck.Run(ContentFolder.Find().Root).Select(fault => $"content/{fault}")];
        if (mistakes.Count == 0)
        {
            // Templates name texts and tables, which load only when they are whole.
            GameContent.Load();
            mistakes = ClientCheck.Run();
        }
        foreach (var mistake in mistakes) Console.Error.WriteLine(mistake);
        Console.WriteLine(mistakes.Count == 0 ? "The content is whole." : mistakes.Count == 1 ? "1 mistake" : $"{mistakes.Count} mistakes");
        return mistakes.Count == 0 ? 0 : 1;
    }
}
