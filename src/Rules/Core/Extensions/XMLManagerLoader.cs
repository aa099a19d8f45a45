using System.Xml.Linq;

namespace ZarnGame;

/// <summary>The shared XML documents, by the name of their root element.</summary>
public static class XMLManagerLoader
{
    private static readonly Dictionary<string, XDocument> Documents = [];

    public static void Init(IReadOnlyDictionary<string, byte[]> xmlSharedDataTable)
    {
        Documents.Clear();
        foreach (var content in xmlSharedDataTable.Values)
        {
            var document = XDocument.Load(new MemoryStream(content));
            Documents[document.Root!.Name.LocalName] = document;
        }
    }
}
