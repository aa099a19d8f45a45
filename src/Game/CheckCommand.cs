namespace ZarnGame;

/// <summary>"check": prints every mistake in the content with its file and line.</summary>
static class CheckCommand
{
    /// <returns>The program's exit code</returns>
    public static int Run()
    {
        var faults = ContentCheck.Run(ContentFolder.Find().Root);
        var artFaults = SpriteCatalog.Load().Check();
        foreach (var fault in faults) Console.Error.WriteLine($"content/{fault}");
        foreach (var fault in artFaults) Console.Error.WriteLine(fault);
        var mistakes = faults.Count + artFaults.Count;
        Console.WriteLine(mistakes == 0 ? "The content is whole." : $"{mistakes} mistakes");
        return mistakes == 0 ? 0 : 1;
    }
}
