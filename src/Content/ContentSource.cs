namespace ZarnGame.Content;

/// <summary>The content as its files say it, before it is compiled.</summary>
public sealed record ContentSource(
    IReadOnlyDictionary<string, ContentTable> Tables,
    IReadOnlyDictionary<string, LocalizationFile> Languages,
    IReadOnlyDictionary<string, FullMapData> Maps,
    TutorialDataContainer Tutorial)
{
    /// <summary>Reads what can be read, and adds every mistake to the list.</summary>
    public static ContentSource Read(ContentFolder content, List<ContentFault> faults) => new(
        TableReader.Read(content, faults), TextReader.Read(content, faults), MapReader.Read(content, faults), TreeReader.Read(content, faults));
}
