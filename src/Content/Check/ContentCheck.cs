namespace ZarnGame.Content;

/// <summary>Finds every mistake in the content without starting the game.</summary>
public static class ContentCheck
{
    /// <param name="root">The content folder</param>
    public static IReadOnlyList<ContentFault> Run(string root)
    {
        var content = new ContentFolder(root);
        var faults = new List<ContentFault>();
        var source = ContentSource.Read(content, faults);
        // Stop here: the contents of an unreadable file would only be reported as missing everywhere.
        if (faults.Count > 0) return faults;

        TextCheck.Run(source, ContentCompiler.Compile(source), faults);
        var checker = new ReferenceChecker(source, SpriteNames.Read(content), faults);
        foreach (var references in typeof(ContentCheck).Assembly.Instances<IContentReferences>()) references.Check(checker);
        MapCheck.Run(source, faults);
        GlossaryCheck.Run(content, faults);
        return faults;
    }
}
