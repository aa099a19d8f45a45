namespace ZarnGame;

/// <summary>Finds every mistake in the content without starting the game.</summary>
public static class ContentCheck
{
    /// <param name="root">The content folder</param>
    public static IReadOnlyList<ContentFault> Run(string root)
    {
        var faults = new List<ContentFault>();
        ContentCompiler.Compile(new ContentFolder(root), faults);
        return faults;
    }
}
