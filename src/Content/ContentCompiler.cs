namespace ZarnGame;

/// <summary>Turns the text under the content folder into the binary forms that the game loads.</summary>
public static class ContentCompiler
{
    /// <exception cref="ContentException">The content has mistakes; all of them are named.</exception>
    public static CompiledContent Compile(ContentFolder content)
    {
        var faults = new List<ContentFault>();
        var compiled = Compile(content, faults);
        return faults.Count == 0 ? compiled : throw new ContentException(faults);
    }

    /// <summary>What can be made of the content, with its mistakes added to the list.</summary>
    internal static CompiledContent Compile(ContentFolder content, List<ContentFault> faults) => new()
    {
        Tables = TableCompiler.Compile(content, faults),
        Languages = TextCompiler.Compile(content, faults),
        Maps = MapCompiler.Compile(content, faults),
    };
}
