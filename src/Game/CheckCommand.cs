using ZarnGame;

/// <summary>"check": prints every mistake in the content with its file and line.</summary>
static class CheckCommand
{
    /// <returns>The program's exit code</returns>
    public static int Run()
    {
        var faults = ContentCheck.Run(ContentFolder.Find().Root);
        foreach (var fault in faults) Console.Error.WriteLine($"content/{fault}");
        Console.WriteLine(faults.Count == 0 ? "The content is whole." : $"{faults.Count} mistakes");
        return faults.Count == 0 ? 0 : 1;
    }
}
